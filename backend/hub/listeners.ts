import { mayFindDocument, mayReadDocument, mayUseBranch, showDocument } from '@backend/accessRules';
import type { Account } from '@backend/market';
import { CloudError } from '@/wire/cloudError';
import { applyWrite, type Document, type QuerySpec, runQuery } from '@/wire/documents';
import { idOf, isDocumentPath, newId, parentOf } from '@/wire/paths';
import type { ServerEvent } from '@/wire/protocol';
import { type Fields, Timestamp } from '@/wire/values';
import type { DocumentStore } from './documentStore';
import { toFailure } from './failure';
import { type TreeStore, touches } from './treeStore';

export const refuseAccess = (path: string) =>
  new CloudError('permission-denied', `Missing or insufficient permissions: ${path}`);

/** Returns the fields that every document found by this query is certain to have. */
const describedBy = ({ collection, where }: QuerySpec) => {
  const fixed = where.flatMap(([field, comparison, value]) =>
    comparison === '==' ? [[field, value]] : comparison === 'array-contains' ? [[field, [value]]] : [],
  );
  const data = Object.fromEntries(fixed);
  return applyWrite({}, { path: collection, kind: 'update', data }, Timestamp.now());
};

/** Returns the document as this reader may see it, or an empty list. */
const visible = (
  reader: Account | null,
  path: string,
  data: Fields | undefined,
  documents: DocumentStore,
): Document[] =>
  data && mayReadDocument(reader, path, data, documents)
    ? [{ id: idOf(path), data: showDocument(reader, path, data) }]
    : [];

/** Reads with the rights of the current user, whom `me` returns. */
export const createReader = (documents: DocumentStore, tree: TreeStore, me: () => Account | null) => ({
  document: (path: string): Document[] => {
    if (!isDocumentPath(path))
      throw new CloudError('invalid-argument', `Not the path of a document: ${path}`);
    const data = documents.get(path);
    if (!mayReadDocument(me(), path, data, documents)) throw refuseAccess(path);
    return data ? [{ id: idOf(path), data: showDocument(me(), path, data) }] : [];
  },
  query: (query: QuerySpec): Document[] => {
    const { collection } = query;
    const reader = me();
    // Judge the query by its filters, not by its results: otherwise a refusal would reveal that a document matches.
    if (!mayFindDocument(reader, `${collection}/${newId()}`, describedBy(query), documents))
      throw refuseAccess(collection);
    const all = documents
      .list(collection)
      .flatMap(({ id, data }) => visible(reader, `${collection}/${id}`, data, documents));
    return runQuery(query, all);
  },
  /** Whether the document at `path` matches the query now. */
  meets: (query: QuerySpec, path: string) =>
    runQuery(query, visible(me(), path, documents.get(path), documents)).length > 0,
  branch: (path: string): unknown => {
    if (!mayUseBranch(me(), path, tree)) throw refuseAccess(path);
    return tree.read(path);
  },
});
export type Reader = ReturnType<typeof createReader>;

type Change = { documents: string[] } | { branch: string };

interface Listener {
  /** Reads the current data with the user's current rights. */
  event(): ServerEvent;
  isTouchedBy(change: Change): boolean;
}

/** Holds everything that one client listens to. A refused read ends its listener. */
export const createListeners = (reader: Reader, notify: (event: ServerEvent) => void) => {
  const listeners = new Map<number, Listener>();

  const refresh = (number: number, listener: Listener, change?: Change) => {
    try {
      if (!change || listener.isTouchedBy(change)) notify(listener.event());
    } catch (failure) {
      listeners.delete(number);
      notify({ event: 'refused', listener: number, failure: toFailure(failure) });
    }
  };
  const refreshAll = (change?: Change) => {
    for (const [number, listener] of [...listeners]) refresh(number, listener, change);
  };
  const add = (number: number, listener: Listener) => {
    listeners.set(number, listener);
    refresh(number, listener);
  };

  return {
    toDocument: (number: number, path: string) =>
      add(number, {
        event: () => ({ event: 'documents', listener: number, documents: reader.document(path) }),
        isTouchedBy: (change) => 'documents' in change && change.documents.includes(path),
      }),
    toQuery: (number: number, query: QuerySpec) => {
      let resultIds = new Set<string>();
      // Skip changes that don't concern the query: re-running every viewer's queries after each write would be slow.
      const concerns = (path: string) =>
        parentOf(path) === query.collection && (resultIds.has(idOf(path)) || reader.meets(query, path));
      add(number, {
        event: () => {
          const documents = reader.query(query);
          resultIds = new Set(documents.map(({ id }) => id));
          return { event: 'documents', listener: number, documents };
        },
        isTouchedBy: (change) => 'documents' in change && change.documents.some(concerns),
      });
    },
    toTree: (number: number, path: string) =>
      add(number, {
        event: () => ({ event: 'treeValue', listener: number, value: reader.branch(path) }),
        isTouchedBy: (change) => 'branch' in change && touches(change.branch, path),
      }),
    stop: (number: number) => void listeners.delete(number),
    documentsChanged: (documents: string[]) => refreshAll({ documents }),
    treeChanged: (branch: string) => refreshAll({ branch }),
    userChanged: () => refreshAll(),
  };
};
