/** Values of a document: timestamps, markers for the server, their JSON form and their order. */

const SECONDS_BEFORE_1970 = 62_135_596_800;

export class Timestamp {
  readonly seconds: number;
  readonly nanoseconds: number;

  constructor(seconds: number, nanoseconds: number) {
    const whole = Math.floor(seconds);
    this.seconds = whole;
    this.nanoseconds = Math.round(nanoseconds + (seconds - whole) * 1e9);
  }
  static now() {
    return Timestamp.fromMillis(Date.now());
  }
  static fromDate(date: Date) {
    return Timestamp.fromMillis(date.getTime());
  }
  static fromMillis(milliseconds: number) {
    const seconds = Math.floor(milliseconds / 1000);
    return new Timestamp(seconds, Math.round((milliseconds - seconds * 1000) * 1e6));
  }
  toMillis() {
    return this.seconds * 1000 + this.nanoseconds / 1e6;
  }
  toDate() {
    return new Date(this.toMillis());
  }
  /** Returns a text, so that `<` and `>` compare two timestamps to the nanosecond. */
  valueOf() {
    return `${String(this.seconds + SECONDS_BEFORE_1970).padStart(12, '0')}.${String(this.nanoseconds).padStart(9, '0')}`;
  }
}

export class Marker {
  constructor(readonly kind: 'now' | 'delete') {}
  /** Sorts a time that the server has not set yet after all known ones. */
  valueOf() {
    return '~';
  }
}
export const SERVER_NOW = new Marker('now');
export const DELETE_FIELD = new Marker('delete');

export type Fields = Record<string, unknown>;

export const isMap = (value: unknown): value is Fields =>
  typeof value === 'object' &&
  value !== null &&
  !Array.isArray(value) &&
  !(value instanceof Timestamp) &&
  !(value instanceof Marker) &&
  !(value instanceof Date);

/** JSON form, for the wire and for the file that keeps the backend's state. A date becomes a timestamp. */
export const encode = (value: unknown): unknown => {
  if (value instanceof Date) return encode(Timestamp.fromDate(value));
  if (value instanceof Timestamp) return { $time: [value.seconds, value.nanoseconds] };
  if (value instanceof Marker) return { $marker: value.kind };
  if (Array.isArray(value)) return value.map(encode);
  if (!isMap(value)) return value;
  const given = Object.entries(value).filter(([, field]) => field !== undefined);
  return Object.fromEntries(given.map(([name, field]) => [escapeName(name), encode(field)]));
};

export const decode = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(decode);
  if (typeof value !== 'object' || value === null) return value;
  const { $time, $marker } = value as { $time?: [number, number]; $marker?: string };
  if ($time) return new Timestamp(...$time);
  if ($marker) return $marker === 'now' ? SERVER_NOW : DELETE_FIELD;
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [unescapeName(name), decode(field)]),
  );
};

/** Escapes a user's own field that begins with "$" by another "$", because `encode` uses such names itself. */
const escapeName = (name: string) => (name.startsWith('$') ? `$${name}` : name);
const unescapeName = (name: string) => (name.startsWith('$$') ? name.slice(1) : name);

/** A deep copy with the values as the database stores them: dates are timestamps, and undefined fields are left out. */
export const copyOf = <T>(value: T): T => decode(encode(value)) as T;

/** A copy for the app, in which a time that the server has not set yet is null. */
export const readableCopy = (value: unknown): unknown => {
  if (value instanceof Marker) return null;
  if (Array.isArray(value)) return value.map(readableCopy);
  if (!isMap(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, readableCopy(field)]));
};

/** Values of different types are ordered by type first. */
const typeRank = (value: unknown) => {
  if (value === null) return 0;
  if (typeof value === 'boolean') return 1;
  if (typeof value === 'number') return 2;
  if (value instanceof Timestamp || value instanceof Marker) return 3;
  if (typeof value === 'string') return 4;
  return Array.isArray(value) ? 5 : 6;
};
export const isSameType = (a: unknown, b: unknown) => typeRank(a) === typeRank(b);

const sortedEntries = (map: Fields) =>
  Object.entries(map)
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .flat();

export const compare = (a: unknown, b: unknown): number => {
  const byType = typeRank(a) - typeRank(b);
  if (byType) return byType;
  if (Array.isArray(a) && Array.isArray(b)) {
    const different = a.findIndex((item, i) => i >= b.length || compare(item, b[i]) !== 0);
    if (different < 0) return a.length - b.length;
    return different < b.length ? compare(a[different], b[different]) : 1;
  }
  if (isMap(a) && isMap(b)) return compare(sortedEntries(a), sortedEntries(b));
  const left = (a as string | null)?.valueOf() ?? '';
  const right = (b as string | null)?.valueOf() ?? '';
  if (left === right) return 0;
  return left < right ? -1 : 1;
};
