/**
 * What stays of a list below its first page, which was loaded again. When the page holds none of the
 * list's items, nothing does: further new ones may stand between.
 */
export const itemsBelow = <Item extends { id: string }>(firstPage: Item[], items: Item[]): Item[] => {
  const places = new Map(items.map(({ id }, place) => [id, place]));
  const lastKnown = firstPage.findLast(({ id }) => places.has(id));
  if (!lastKnown) return [];
  const onPage = new Set(firstPage.map(({ id }) => id));
  return items.slice(places.get(lastKnown.id)).filter(({ id }) => !onPage.has(id));
};
