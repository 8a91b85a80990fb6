/** A phone keeps the caret in its place by itself. */
export const keepCaret = (_typed: string) => {};
