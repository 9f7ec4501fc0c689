/** Whether both lists have the same length and identical items in the same order. */
export const isArrayEqual = (a: readonly unknown[], b: readonly unknown[]) =>
  a.length === b.length && a.every((item, index) => Object.is(item, b[index]));
