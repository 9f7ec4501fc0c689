import type * as Sdk from 'firebase/firestore';
import { UNREACHABLE } from '@/api/errors';
import type {
  CollectionRef,
  DocumentDatabase,
  DocumentRef,
  DocumentSnapshot,
  Query,
  QuerySnapshot,
} from '@/services/cloud/cloud';
import { CloudError } from '@/wire/cloudError';
import { toId } from '@/wire/paths';
import type * as DocumentsSdk from './webDocuments';

/** Maps each of our objects to the SDK's own one, which cursors, comparisons and transactions need. */
const originals = new WeakMap<object, unknown>();
const remember = <T extends object>(ours: T, original: unknown): T => {
  originals.set(ours, original);
  return ours;
};
const originalOf = <Original>(ours: object) => originals.get(ours) as Original;

/** Without this, a listener isn't called when the server confirms a write of this device. */
const ALL_CHANGES = { includeMetadataChanges: true };

const metadataOf = ({ metadata }: Sdk.DocumentSnapshot | Sdk.QuerySnapshot) => ({
  hasPendingWrites: metadata.hasPendingWrites,
  fromCache: metadata.fromCache,
});

export const createFirebaseDocuments = (
  sdk: typeof DocumentsSdk,
  firestore: Sdk.Firestore,
): DocumentDatabase => {
  const toSnapshot = <Data>(snapshot: Sdk.DocumentSnapshot): DocumentSnapshot<Data> =>
    remember(
      {
        id: snapshot.id,
        exists: snapshot.exists(),
        data: () => snapshot.data() as Data | undefined,
        get: (field) => snapshot.get(field),
        ref: toDocument(snapshot.ref),
        metadata: metadataOf(snapshot),
      },
      snapshot,
    );
  const toQuerySnapshot = <Data>(snapshot: Sdk.QuerySnapshot): QuerySnapshot<Data> => ({
    docs: snapshot.docs.map((document) => toSnapshot<Data>(document)),
    size: snapshot.size,
    metadata: metadataOf(snapshot),
  });

  const getDocument = { default: sdk.getDoc, server: sdk.getDocFromServer, cache: sdk.getDocFromCache };
  /** Without a connection, rejects if nothing is cached, as `getDoc` does. `getDocs` would return an empty result. */
  const getKnownDocuments = async (query: Sdk.Query) => {
    const result = await sdk.getDocs(query);
    if (result.empty && result.metadata.fromCache) throw new CloudError('unavailable', UNREACHABLE);
    return result;
  };
  const getDocuments = {
    default: getKnownDocuments,
    server: sdk.getDocsFromServer,
    cache: sdk.getDocsFromCache,
  };

  const toDocument = <Data>(ref: Sdk.DocumentReference): DocumentRef<Data> =>
    remember(
      {
        id: ref.id,
        path: ref.path,
        collection: (name) => toCollection(sdk.collection(ref, name)),
        get: async (options) => toSnapshot(await getDocument[options?.source ?? 'default'](ref)),
        set: (data, options) => sdk.setDoc(ref, data, options ?? {}),
        update: (fields) => sdk.updateDoc(ref, fields),
        delete: () => sdk.deleteDoc(ref),
        onSnapshot: (next, error) =>
          sdk.onSnapshot(ref, ALL_CHANGES, (snapshot) => next(toSnapshot(snapshot)), error),
      },
      ref,
    );

  const toQuery = <Data>(query: Sdk.Query): Query<Data> => {
    const refine = (constraint: Sdk.QueryConstraint) => toQuery<Data>(sdk.query(query, constraint));
    const ours: Query<Data> = {
      where: (field, comparison, value) => refine(sdk.where(field as string, comparison, value)),
      orderBy: (field, direction) => refine(sdk.orderBy(field as string, direction)),
      limit: (count) => refine(sdk.limit(count)),
      startAfter: (cursor) => refine(sdk.startAfter(originalOf<Sdk.DocumentSnapshot>(cursor))),
      endBefore: (cursor) => refine(sdk.endBefore(originalOf<Sdk.DocumentSnapshot>(cursor))),
      get: async (options) => toQuerySnapshot(await getDocuments[options?.source ?? 'default'](query)),
      isEqual: (other) => sdk.queryEqual(query, originalOf<Sdk.Query>(other)),
      onSnapshot: (next, error) =>
        sdk.onSnapshot(query, ALL_CHANGES, (snapshot) => next(toQuerySnapshot(snapshot)), error),
    };
    return remember(ours, query);
  };

  const toCollection = <Data>(collection: Sdk.CollectionReference): CollectionRef<Data> =>
    remember(
      {
        ...toQuery<Data>(collection),
        doc: (id) => toDocument(id === undefined ? sdk.doc(collection) : sdk.doc(collection, toId(id))),
        add: async (data) => toDocument(await sdk.addDoc(collection, data)),
      },
      collection,
    );

  return {
    collection: (path) => toCollection(sdk.collection(firestore, path)),
    doc: (path) => toDocument(sdk.doc(firestore, path)),
    runTransaction: (run) =>
      sdk.runTransaction(firestore, (transaction) =>
        run({
          get: async (ref) => toSnapshot(await transaction.get(originalOf<Sdk.DocumentReference>(ref))),
          set: (ref, data, options) => {
            transaction.set(originalOf<Sdk.DocumentReference>(ref), data, options ?? {});
          },
        }),
      ),
  };
};
