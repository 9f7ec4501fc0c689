import { mayReadDocument, mayUseBranch, showDocument } from '@backend/accessRules';
import type { Account } from '@backend/market';
import { CloudError } from '@/wire/cloudError';
import { applyWrite, type Document, type QuerySpec, runQuery } from '@/wire/documents';
import { idOf, isDocumentPath, newId, parentOf } from '@/wire/paths';
import type { ServerEvent } from '@/wire/protocol';
import { Timestamp } from '@/wire/values';
import type { DocumentStore } from './documentStore';
import { toFailure } from './failure';
import { type TreeStore, touches } from './treeStore';

export const refuseAccess = (path: string) =>
  new CloudError('permission-denied', `Missing or insufficient permissions: ${path}`);

/** All that a query's "==" filters tell of the documents that it could find. */
const describedBy = ({ collection, where }: QuerySpec) => {
  const fixed = where.filter(([, comparison]) => comparison === '==');
  const data = Object.fromEntries(fixed.map(([field, , value]) => [field, value]));
  return applyWrite({}, { path: collection, kind: 'update', data }, Timestamp.now());
};

/** Reads with the rights of one user, who is asked for anew each time. */
export const createReader = (documents: DocumentStore, tree: TreeStore, me: () => Account | null) => ({
  document: (path: string): Document[] => {
    if (!isDocumentPath(path))
      throw new CloudError('invalid-argument', `Not the path of a document: ${path}`);
    const data = documents.get(path);
    if (!mayReadDocument(me(), path, data)) throw refuseAccess(path);
    return data ? [{ id: idOf(path), data: showDocument(me(), path, data) }] : [];
  },
  query: (query: QuerySpec): Document[] => {
    const { collection } = query;
    const reader = me();
    // Judged by what it asks: a refusal that depended on what it finds would tell that something matches.
    if (!mayReadDocument(reader, `${collection}/${newId()}`, describedBy(query)))
      throw refuseAccess(collection);
    const visible = documents.list(collection).flatMap(({ id, data }) => {
      const path = `${collection}/${id}`;
      return mayReadDocument(reader, path, data) ? [{ id, data: showDocument(reader, path, data) }] : [];
    });
    return runQuery(query, visible);
  },
  branch: (path: string): unknown => {
    if (!mayUseBranch(me(), path, tree)) throw refuseAccess(path);
    return tree.read(path);
  },
});
export type Reader = ReturnType<typeof createReader>;

interface Listener {
  /** Reads anew, with the rights of the moment. */
  event(): ServerEvent;
  isTouchedBy(change: { documents: string[] } | { branch: string }): boolean;
}

/** All that one client listens to. A refused read ends its listener. */
export const createListeners = (reader: Reader, tell: (event: ServerEvent) => void) => {
  const listeners = new Map<number, Listener>();

  const refresh = (number: number, listener: Listener) => {
    try {
      tell(listener.event());
    } catch (failure) {
      listeners.delete(number);
      tell({ event: 'refused', listener: number, failure: toFailure(failure) });
    }
  };
  const refreshIf = (isWanted: (listener: Listener) => boolean) => {
    for (const [number, listener] of [...listeners]) if (isWanted(listener)) refresh(number, listener);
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
    toQuery: (number: number, query: QuerySpec) =>
      add(number, {
        event: () => ({ event: 'documents', listener: number, documents: reader.query(query) }),
        isTouchedBy: (change) =>
          'documents' in change && change.documents.some((path) => parentOf(path) === query.collection),
      }),
    toTree: (number: number, path: string) =>
      add(number, {
        event: () => ({ event: 'treeValue', listener: number, value: reader.branch(path) }),
        isTouchedBy: (change) => 'branch' in change && touches(change.branch, path),
      }),
    stop: (number: number) => void listeners.delete(number),
    documentsChanged: (documents: string[]) => refreshIf((listener) => listener.isTouchedBy({ documents })),
    treeChanged: (branch: string) => refreshIf((listener) => listener.isTouchedBy({ branch })),
    userChanged: () => refreshIf(() => true),
  };
};
