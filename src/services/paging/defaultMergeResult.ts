import { firstOfEachId } from './firstOfEachId';

/** Adds a page at the end. Items that are in the list already keep their place and content. */
export const defaultMergeResult = <Item extends { id: string }>(page: Item[], items: Item[]) =>
  firstOfEachId([...items, ...page]);
