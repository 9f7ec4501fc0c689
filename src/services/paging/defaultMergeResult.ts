import { firstOfEachId } from './firstOfEachId';

/** An item that is shown already keeps its place and content. */
export const defaultMergeResult = <Item extends { id: string }>(page: Item[], items: Item[]) =>
  firstOfEachId([...items, ...page]);
