/** Writes and queries of documents as plain functions, for the server and for the client's own unconfirmed writes. */
import { CloudError } from './cloudError';
import { compare, DELETE_FIELD, type Fields, isMap, isSameType, SERVER_NOW, type Timestamp } from './values';

export type { Fields };
export type Comparison = '==' | '>=' | '<=' | '>' | '<' | 'in' | 'array-contains';
export interface Document {
  id: string;
  data: Fields;
}
export interface QuerySpec {
  collection: string;
  where: [field: string, comparison: Comparison, value: unknown][];
  order: [field: string, direction: 'asc' | 'desc'][];
  limit?: number;
  /** Cursors: only what comes after, or before, this document. */
  after?: Document;
  before?: Document;
}
export type Write =
  | { path: string; kind: 'set'; data: Fields; merge?: boolean }
  | { path: string; kind: 'update'; data: Fields }
  | { path: string; kind: 'delete' };

export const DOCUMENT_ID = '__name__';

export const readField = (data: Fields | undefined, field: string): unknown =>
  field.split('.').reduce<unknown>((value, name) => (isMap(value) ? value[name] : undefined), data);

const fieldOf = (document: Document, field: string) =>
  field === DOCUMENT_ID ? document.id : readField(document.data, field);

const matches = (value: unknown, comparison: Comparison, wanted: unknown): boolean => {
  if (value === undefined) return false;
  if (comparison === 'in') return (wanted as unknown[]).some((one) => compare(value, one) === 0);
  if (comparison === 'array-contains')
    return Array.isArray(value) && value.some((one) => compare(one, wanted) === 0);
  const order = compare(value, wanted);
  if (comparison === '==') return order === 0;
  if (!isSameType(value, wanted)) return false;
  if (comparison === '>') return order > 0;
  if (comparison === '>=') return order >= 0;
  return comparison === '<' ? order < 0 : order <= 0;
};

const isRange = (comparison: Comparison) => !['==', 'in', 'array-contains'].includes(comparison);

/** The complete sort order: after the given fields come those of range filters, and the id to break ties. */
const fullOrder = ({ where, order }: QuerySpec): QuerySpec['order'] => {
  const direction = order.at(-1)?.[1] ?? 'asc';
  const ranges = where.filter(([, comparison]) => isRange(comparison)).map(([field]) => field);
  const implied = new Set([...ranges.sort(), DOCUMENT_ID]);
  for (const [field] of order) implied.delete(field);
  return [...order, ...[...implied].map((field): QuerySpec['order'][number] => [field, direction])];
};

export const runQuery = (query: QuerySpec, documents: Iterable<Document>): Document[] => {
  const order = fullOrder(query);
  const inOrder = (a: Document, b: Document) => {
    for (const [field, direction] of order) {
      const difference = compare(fieldOf(a, field), fieldOf(b, field));
      if (difference) return direction === 'desc' ? -difference : difference;
    }
    return 0;
  };
  const { where, after, before, limit } = query;
  const found = [...documents]
    .filter((document) =>
      where.every(([field, comparison, value]) => matches(fieldOf(document, field), comparison, value)),
    )
    .filter((document) => order.every(([field]) => fieldOf(document, field) !== undefined))
    .filter(
      (document) => (!after || inOrder(document, after) > 0) && (!before || inOrder(document, before) < 0),
    )
    .sort(inOrder);
  return limit === undefined ? found : found.slice(0, limit);
};

/** Replaces `SERVER_NOW`. The client doesn't know the server's time, so it keeps the marker in unconfirmed writes. */
type Now = Timestamp | typeof SERVER_NOW;

const settle = (value: unknown, now: Now): unknown => {
  if (value === SERVER_NOW) return now;
  if (Array.isArray(value)) return value.map((item) => settle(item, now));
  if (!isMap(value)) return value;
  const kept = Object.entries(value).filter(([, field]) => field !== undefined && field !== DELETE_FIELD);
  return Object.fromEntries(kept.map(([name, field]) => [name, settle(field, now)]));
};

const mergeFields = (old: Fields, data: Fields, now: Now): Fields => {
  const merged = { ...old };
  for (const [name, value] of Object.entries(data)) {
    const inner = merged[name];
    if (value === DELETE_FIELD) delete merged[name];
    else if (isMap(value) && Object.keys(value).length)
      merged[name] = mergeFields(isMap(inner) ? inner : {}, value, now);
    else if (value !== undefined) merged[name] = settle(value, now);
  }
  return merged;
};

const putField = (old: Fields, [name, ...rest]: string[], value: unknown, now: Now): Fields => {
  if (name === undefined) return old;
  const changed = { ...old };
  const inner = changed[name];
  if (rest.length) changed[name] = putField(isMap(inner) ? inner : {}, rest, value, now);
  else if (value === DELETE_FIELD) delete changed[name];
  else changed[name] = settle(value, now);
  return changed;
};

/** The document's fields after a write; undefined when it no longer exists. */
export const applyWrite = (old: Fields | undefined, write: Write, now: Now): Fields | undefined => {
  if (write.kind === 'delete') return undefined;
  if (write.kind === 'set')
    return write.merge ? mergeFields(old ?? {}, write.data, now) : (settle(write.data, now) as Fields);
  if (!old) throw new CloudError('not-found', `No document to update: ${write.path}`);
  return Object.entries(write.data).reduce(
    (data, [field, value]) => putField(data, field.split('.'), value, now),
    old,
  );
};
