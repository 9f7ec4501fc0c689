import { firstOfEachId } from './firstOfEachId';

/** The newer copy wins, and stands on top. */
export const defaultMergeAdded = <Item extends { id: string }>(added: Item[], items: Item[]) =>
  firstOfEachId([...added, ...items]);
