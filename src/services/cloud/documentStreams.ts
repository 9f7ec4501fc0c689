import { defer, filter, map, mergeMap, Observable, type OperatorFunction, of, skipWhile } from 'rxjs';
import type { Fields } from '@/wire/values';
import type { DocumentRef, DocumentSnapshot, GetOptions, Query, QuerySnapshot } from './cloud';

/** A document's fields and its id. The id alone stands for a document that does not exist. */
export type DataWithId<Data = Fields> = Data & { id: string };

export const snapshotToDataWithId = <Data>(snapshot: DocumentSnapshot<Data>) =>
  ({ ...snapshot.data(), id: snapshot.id }) as DataWithId<Data>;

export const snapshotsToDataArrayWithId = <Data>(snapshots: DocumentSnapshot<Data>[]) =>
  snapshots.map(snapshotToDataWithId);

/**
 * Emits each state of a document, even if the server can't be reached. Firebase then reports a document that isn't in
 * its cache as missing, so use this only if a missing document has a default.
 */
export const docQueryWithoutWaiting = <Data>(ref: DocumentRef<Data>) =>
  new Observable<DocumentSnapshot<Data>>((subscriber) =>
    ref.onSnapshot(
      (snapshot) => subscriber.next(snapshot),
      (failure) => subscriber.error(failure),
    ),
  );

/** Each state of a document. Without a connection, waits unless the document is cached. */
export const docQuery = <Data>(ref: DocumentRef<Data>) =>
  docQueryWithoutWaiting(ref).pipe(skipWhile(({ exists, metadata }) => !exists && metadata.fromCache));

export const docDataWithId = <Data>(ref: DocumentRef<Data>) => docQuery(ref).pipe(map(snapshotToDataWithId));

const docDataWithIdOr = <Data, Missing>(ref: DocumentRef<Data>, missing: Missing) =>
  docQuery(ref).pipe(map((snapshot) => (snapshot.exists ? snapshotToDataWithId(snapshot) : missing)));

export const docDataWithIdMaybe = <Data>(ref: DocumentRef<Data>) => docDataWithIdOr(ref, undefined);
export const docDataWithIdOrNull = <Data>(ref: DocumentRef<Data>) => docDataWithIdOr(ref, null);

/** Reads a document once; null if it doesn't exist. Without a connection, rejects unless the document is cached. */
export const readDocDataOrNull = async <Data>(ref: DocumentRef<Data>) => {
  const snapshot = await ref.get();
  return snapshot.exists ? snapshotToDataWithId(snapshot) : null;
};

/**
 * Each result of a query, even if the server can't be reached: a query without cached documents is then empty. With a
 * connection, Firebase waits for the server, unless the server's last result was empty too.
 */
export const collectionQueryWithoutWaiting = <Data>(query: Query<Data>) =>
  new Observable<QuerySnapshot<Data>>((subscriber) =>
    query.onSnapshot(
      (snapshot) => subscriber.next(snapshot),
      (failure) => subscriber.error(failure),
    ),
  );

/** Each result of a query. Without a connection, waits unless some of its documents are cached. */
export const collectionQuery = <Data>(query: Query<Data>) =>
  collectionQueryWithoutWaiting(query).pipe(skipWhile(({ size, metadata }) => !size && metadata.fromCache));

export const collectionDoc = <Data>(query: Query<Data>) =>
  collectionQuery(query).pipe(map(({ docs }) => docs));

export const collectionDataWithId = <Data>(query: Query<Data>) =>
  collectionDoc(query).pipe(map(snapshotsToDataArrayWithId));

/** Emits only results from the server, never from the device's cache. */
export const collectionDataWithIdWithoutCache = <Data>(query: Query<Data>) =>
  collectionQuery(query).pipe(
    filter(({ metadata }) => !metadata.fromCache),
    map(({ docs }) => snapshotsToDataArrayWithId(docs)),
  );

export type QueryModifier = <Data>(query: Query<Data>) => Query<Data>;

/** Runs a list's query, for example with a limit or a cursor. With `options` it reads once instead of listening. */
export type ObservableQuery<Value> = (modifier?: QueryModifier, options?: GetOptions) => Observable<Value>;

export interface ObservableQueryResult<Docs, Data = Fields> {
  docs: Docs;
  querySnapshot: QuerySnapshot<Data>;
}

export function createObservableQuery<Data>(
  query: Query<Data>,
): ObservableQuery<ObservableQueryResult<DocumentSnapshot<Data>[], Data>>;
export function createObservableQuery<Data, Docs>(
  query: Query<Data>,
  operator: OperatorFunction<QuerySnapshot<Data>, Docs>,
): ObservableQuery<ObservableQueryResult<Docs, Data>>;
export function createObservableQuery<Data>(
  query: Query<Data>,
  operator: OperatorFunction<QuerySnapshot<Data>, unknown> = map(({ docs }) => docs),
): ObservableQuery<ObservableQueryResult<unknown, Data>> {
  return (modifier = (same) => same, options) => {
    const modified = modifier(query);
    const snapshots$ = options ? defer(() => modified.get(options)) : collectionQuery(modified);
    // Runs the operator for each snapshot separately, so that a delayed value is still paired with its own snapshot.
    return snapshots$.pipe(
      mergeMap((querySnapshot) =>
        of(querySnapshot).pipe(
          operator,
          map((docs) => ({ docs, querySnapshot })),
        ),
      ),
    );
  };
}

export const wrapObservableQuery =
  <Inner, Value>(
    inner: ObservableQuery<Inner>,
    operator: OperatorFunction<Inner, Value>,
  ): ObservableQuery<Value> =>
  (modifier, options) =>
    inner(modifier, options).pipe(operator);
