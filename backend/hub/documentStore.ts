import type { Documents } from '@backend/market';
import { type Observable, Subject } from 'rxjs';
import { CloudError } from '@/wire/cloudError';
import { applyWrite, type Document, type QuerySpec, runQuery, type Write } from '@/wire/documents';
import { idOf, isCollectionPath, isDocumentPath, newId, parentOf } from '@/wire/paths';
import { type Fields, Timestamp } from '@/wire/values';

export interface DocumentStore extends Documents {
  query(query: QuerySpec): Document[];
  /** Changes with every write of the document; 0 while it does not exist. */
  versionOf(path: string): number;
  /** Writes all documents or none. Refuses if one has another version than the one in `versions`. */
  commit(writes: Write[], versions?: Record<string, number>): void;
  /** The paths of all documents that a commit has written. */
  commits$: Observable<string[]>;
  save(): Record<string, Fields>;
  load(saved: Record<string, Fields>): void;
}

interface Stored {
  data: Fields;
  version: number;
}

export const createDocumentStore = (): DocumentStore => {
  const collections = new Map<string, Map<string, Stored>>();
  const commits$ = new Subject<string[]>();
  // Also grows across restarts, so that no version is ever used twice.
  let lastVersion = 0;
  const nextVersion = () => {
    lastVersion = Math.max(lastVersion + 1, Date.now());
    return lastVersion;
  };

  const find = (path: string) => collections.get(parentOf(path))?.get(idOf(path));
  const put = (path: string, data: Fields | undefined) => {
    const collection = collections.get(parentOf(path)) ?? new Map<string, Stored>();
    collections.set(parentOf(path), collection);
    if (data) collection.set(idOf(path), { data, version: nextVersion() });
    else collection.delete(idOf(path));
  };

  const query = (spec: QuerySpec) => {
    if (!isCollectionPath(spec.collection)) throw badPath(spec.collection);
    const stored = collections.get(spec.collection) ?? new Map<string, Stored>();
    return runQuery(
      spec,
      Array.from(stored, ([id, { data }]) => ({ id, data })),
    );
  };
  const versionOf = (path: string) => find(path)?.version ?? 0;

  const commit: DocumentStore['commit'] = (writes, versions = {}) => {
    for (const [path, version] of Object.entries(versions))
      if (versionOf(path) !== version) throw new CloudError('aborted', `Changed meanwhile: ${path}`);
    const now = Timestamp.now();
    const written = new Map<string, Fields | undefined>();
    for (const write of writes) {
      if (!isDocumentPath(write.path)) throw badPath(write.path);
      const before = written.has(write.path) ? written.get(write.path) : find(write.path)?.data;
      written.set(write.path, applyWrite(before, write, now));
    }
    for (const [path, data] of written) put(path, data);
    commits$.next([...written.keys()]);
  };

  return {
    has: (path) => Boolean(find(path)),
    get: (path) => find(path)?.data,
    list: (collection, spec) => query({ where: [], order: [], ...spec, collection }),
    set: (path, data, options) => commit([{ path, kind: 'set', data, merge: options?.merge }]),
    update: (path, data) => commit([{ path, kind: 'update', data }]),
    delete: (path) => commit([{ path, kind: 'delete' }]),
    add: (collection, data) => {
      const id = newId();
      commit([{ path: `${collection}/${id}`, kind: 'set', data }]);
      return id;
    },
    paths: () =>
      [...collections].flatMap(([collection, stored]) =>
        Array.from(stored.keys(), (id) => `${collection}/${id}`),
      ),
    query,
    versionOf,
    commit,
    commits$,
    save: () => {
      const documents = [...collections].flatMap(([collection, stored]) =>
        Array.from(stored, ([id, { data }]): [string, Fields] => [`${collection}/${id}`, data]),
      );
      return Object.fromEntries(documents);
    },
    load: (saved) => {
      for (const [path, data] of Object.entries(saved)) put(path, data);
    },
  };
};

const badPath = (path: string) =>
  new CloudError('invalid-argument', `Not the path of a document or collection: ${path}`);
