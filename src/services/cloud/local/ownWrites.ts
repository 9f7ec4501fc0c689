import { applyWrite, type Document, type QuerySpec, runQuery, type Write } from '@/wire/documents';
import { idOf, parentOf } from '@/wire/paths';
import { type Fields, SERVER_NOW } from '@/wire/values';

/** One document or a query: what is read or listened to. */
export type Target = { path: string } | { query: QuerySpec };

const isWithin = (target: Target, path: string) =>
  'path' in target ? path === target.path : parentOf(path) === target.query.collection;

/** Applies this device's unconfirmed writes to the server's documents. `unconfirmed` has the ids of those affected. */
export const withOwnWrites = (
  target: Target,
  documents: Document[],
  writes: Write[],
  known: (path: string) => Fields | undefined,
) => {
  const shown = new Map(documents.map(({ id, data }) => [id, data]));
  const written = new Set<string>();
  for (const write of writes.filter(({ path }) => isWithin(target, path))) {
    const id = idOf(write.path);
    const before = shown.get(id) ?? (written.has(id) ? undefined : known(write.path));
    if (write.kind === 'update' && !before) continue;
    const after = applyWrite(before, write, SERVER_NOW);
    if (after) shown.set(id, after);
    else shown.delete(id);
    written.add(id);
  }
  const all = Array.from(shown, ([id, data]) => ({ id, data }));
  const found = 'path' in target ? all : runQuery(target.query, all);
  const unconfirmed = found.map(({ id }) => id).filter((id) => written.has(id));
  return { documents: found, unconfirmed: new Set(unconfirmed) };
};
