/**
 * Returns the old items that stay below a reloaded first page. If the page has none of the old items, none stay: there
 * may be more new ones in between.
 */
export const itemsBelow = <Item extends { id: string }>(firstPage: Item[], items: Item[]): Item[] => {
  const places = new Map(items.map(({ id }, place) => [id, place]));
  const lastKnown = firstPage.findLast(({ id }) => places.has(id));
  if (!lastKnown) return [];
  const onPage = new Set(firstPage.map(({ id }) => id));
  return items.slice(places.get(lastKnown.id)).filter(({ id }) => !onPage.has(id));
};
