/** Replaces changed items in place. */
export const defaultMergeUpdated = <Item extends { id: string }>(changed: Item[], items: Item[]) => {
  const changedById = new Map(changed.map((item) => [item.id, item]));
  return items.map((item) => changedById.get(item.id) ?? item);
};
