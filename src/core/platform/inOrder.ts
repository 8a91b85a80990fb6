/** Runs asynchronous operations one after the other, in the order issued; a failed one holds up nobody. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return function inOrder<T>(operation: () => Promise<T>): Promise<T> {
    const result = last.then(operation);
    last = result.catch(() => {});
    return result;
  };
}
