import type {
  CollectionRef,
  DocumentDatabase,
  DocumentRef,
  DocumentSnapshot,
  GetOptions,
  Query,
  QuerySnapshot,
} from '@/services/cloud/cloud';
import { CloudError, throwUnhandled } from '@/wire/cloudError';
import { type Document, type QuerySpec, readField } from '@/wire/documents';
import { idOf, isCollectionPath, isDocumentPath, newId, toId } from '@/wire/paths';
import { copyOf, encode, readableCopy } from '@/wire/values';
import type { Found, LiveDocuments } from './liveDocuments';

class LocalDocument<Data> implements DocumentRef<Data> {
  readonly id: string;

  constructor(
    private readonly live: LiveDocuments,
    readonly path: string,
  ) {
    if (!isDocumentPath(path))
      throw new CloudError('invalid-argument', `Not the path of a document: ${path}`);
    this.id = idOf(path);
  }
  collection<Inner>(name: string): CollectionRef<Inner> {
    return new LocalCollection(this.live, `${this.path}/${name}`);
  }
  async get(options?: GetOptions): Promise<DocumentSnapshot<Data>> {
    return this.snapshotOf(await this.live.read({ path: this.path }, options?.source));
  }
  set(data: object, options?: { merge?: boolean }) {
    return this.live.write({ path: this.path, kind: 'set', data: { ...data }, merge: options?.merge });
  }
  update(fields: object) {
    return this.live.write({ path: this.path, kind: 'update', data: { ...fields } });
  }
  delete() {
    return this.live.write({ path: this.path, kind: 'delete' });
  }
  onSnapshot(next: (snapshot: DocumentSnapshot<Data>) => void, error = throwUnhandled) {
    return this.live.listen({ path: this.path }, (found) => next(this.snapshotOf(found)), error);
  }
  private snapshotOf(found: Found): DocumentSnapshot<Data> {
    return toSnapshot(this, found.documents[0], found);
  }
}

export const toSnapshot = <Data>(
  ref: DocumentRef<Data>,
  document: Document | undefined,
  { unconfirmed, fromCache }: Found,
): DocumentSnapshot<Data> => ({
  id: ref.id,
  ref,
  exists: Boolean(document),
  data: () => readableCopy(document?.data) as Data | undefined,
  get: (field) => readableCopy(readField(document?.data, field)),
  metadata: { hasPendingWrites: unconfirmed.has(ref.id), fromCache },
});

class LocalQuery<Data> implements Query<Data> {
  constructor(
    protected readonly live: LiveDocuments,
    readonly spec: QuerySpec,
  ) {}
  where(...[field, comparison, value]: Parameters<Query['where']>) {
    return this.with({ where: [...this.spec.where, [String(field), comparison, copyOf(value)]] });
  }
  orderBy(field: unknown, direction: 'asc' | 'desc' = 'asc') {
    return this.with({ order: [...this.spec.order, [String(field), direction]] });
  }
  limit(limit: number) {
    return this.with({ limit });
  }
  startAfter(cursor: DocumentSnapshot<unknown>) {
    return this.with({ after: toDocument(cursor) });
  }
  endBefore(cursor: DocumentSnapshot<unknown>) {
    return this.with({ before: toDocument(cursor) });
  }
  isEqual(other: Query<unknown>) {
    return other instanceof LocalQuery && toText(other.spec) === toText(this.spec);
  }
  async get(options?: GetOptions) {
    return this.snapshotOf(await this.live.read({ query: this.spec }, options?.source));
  }
  onSnapshot(next: (snapshot: QuerySnapshot<Data>) => void, error = throwUnhandled) {
    return this.live.listen({ query: this.spec }, (found) => next(this.snapshotOf(found)), error);
  }
  private with(more: Partial<QuerySpec>): Query<Data> {
    return new LocalQuery(this.live, { ...this.spec, ...more });
  }
  private snapshotOf(found: Found): QuerySnapshot<Data> {
    const docs = found.documents.map((document) => {
      const ref = new LocalDocument<Data>(this.live, `${this.spec.collection}/${document.id}`);
      return toSnapshot(ref, document, found);
    });
    const hasPendingWrites = found.unconfirmed.size > 0;
    return { docs, size: docs.length, metadata: { hasPendingWrites, fromCache: found.fromCache } };
  }
}

const toText = (spec: QuerySpec) => JSON.stringify(encode(spec));
const toDocument = (cursor: DocumentSnapshot<unknown>): Document => ({
  id: cursor.id,
  data: { ...(cursor.data() ?? {}) },
});

class LocalCollection<Data> extends LocalQuery<Data> implements CollectionRef<Data> {
  constructor(live: LiveDocuments, collection: string) {
    if (!isCollectionPath(collection))
      throw new CloudError('invalid-argument', `Not the path of a collection: ${collection}`);
    super(live, { collection, where: [], order: [] });
  }
  doc(id = newId()): DocumentRef<Data> {
    return new LocalDocument(this.live, `${this.spec.collection}/${toId(id)}`);
  }
  async add(data: object) {
    const added = this.doc();
    await added.set(data);
    return added;
  }
}

export const createLocalDocuments = (live: LiveDocuments): Pick<DocumentDatabase, 'collection' | 'doc'> => ({
  collection: (path) => new LocalCollection(live, path),
  doc: (path) => new LocalDocument(live, path),
});
