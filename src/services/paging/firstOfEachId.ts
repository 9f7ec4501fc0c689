/** Removes the items whose id has already occurred in the list. */
export const firstOfEachId = <Item extends { id: string }>(items: Item[]): Item[] => {
  const ids = new Set<string>();
  return items.filter(({ id }) => !ids.has(id) && ids.add(id));
};
