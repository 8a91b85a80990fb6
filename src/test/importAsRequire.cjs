/** Jest runs no modules that come by `import()`: here they are required, a moment later as well. */
module.exports = ({ template }) => ({
  visitor: {
    CallExpression(path) {
      if (path.node.callee.type !== 'Import') return;
      const required = template.expression('Promise.resolve().then(() => require(MODULE))');
      path.replaceWith(required({ MODULE: path.node.arguments[0] }));
    },
  },
});
