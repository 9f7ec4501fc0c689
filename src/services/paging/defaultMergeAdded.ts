import { firstOfEachId } from './firstOfEachId';

/** Puts the added items on top, in place of older copies. */
export const defaultMergeAdded = <Item extends { id: string }>(added: Item[], items: Item[]) =>
  firstOfEachId([...added, ...items]);
