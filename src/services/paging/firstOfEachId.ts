/** Drops every further item with an id that the list has already had. */
export const firstOfEachId = <Item extends { id: string }>(items: Item[]): Item[] => {
  const ids = new Set<string>();
  return items.filter(({ id }) => !ids.has(id) && ids.add(id));
};
