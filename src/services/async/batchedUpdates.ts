/** React batches state updates by itself; the name only says that these belong together. */
export const batchedUpdates = (fn: () => void) => fn();
