/** A new list without `count` items from `index`. */
export const splice = <T>(list: readonly T[], index: number, count: number): T[] => {
  const rest = [...list];
  rest.splice(index, count);
  return rest;
};
