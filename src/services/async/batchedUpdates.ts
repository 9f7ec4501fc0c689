/** React joins the state changes of one run by itself; the name says that they belong together. */
export const batchedUpdates = (fn: () => void) => fn();
