const path = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.watchFolders = [path.resolve('node_modules')];
config.transformer.getTransformOptions =
  require('../../metro.config.cjs').transformer.getTransformOptions;
module.exports = config;
