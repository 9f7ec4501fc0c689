import type { Tree } from '@backend/market';
import { type Observable, Subject } from 'rxjs';
import { type Fields, isMap } from '@/wire/values';

/** Values that the server writes when a client's connection ends, by path. The client has registered them before. */
export type DisconnectWrites = Map<string, Fields>;

export interface TreeStore extends Tree {
  update(path: string, values: Fields): void;
  /** Adds a client. The client fills the returned map, and `leave` writes its values. */
  enter(): DisconnectWrites;
  leave(disconnectWrites: DisconnectWrites): void;
  /** The paths of all writes. */
  writes$: Observable<string>;
  save(): unknown;
  load(saved: unknown): void;
}

const keysOf = (path: string) => path.split('/').filter(Boolean);

/** Whether a write at one path can be seen at the other. */
export const touches = (a: string, b: string) => {
  const [short, long] = [keysOf(a), keysOf(b)].sort((one, other) => one.length - other.length);
  return (short ?? []).every((key, i) => key === long?.[i]);
};

/** Removes nulls and empty branches, and replaces timestamp markers by the server's time. */
const settle = (value: unknown): unknown => {
  if (!isMap(value)) return value ?? null;
  if (value['.sv'] === 'timestamp') return Date.now();
  const kept = Object.entries(value)
    .map(([key, inner]) => [key, settle(inner)])
    .filter(([, inner]) => inner !== null);
  return kept.length ? Object.fromEntries(kept) : null;
};

const put = (branch: unknown, [key, ...rest]: string[], value: unknown): unknown => {
  if (key === undefined) return settle(value);
  const { [key]: old, ...others } = isMap(branch) ? branch : {};
  const changed = put(old, rest, value);
  const next = changed === null ? others : { ...others, [key]: changed };
  return Object.keys(next).length ? next : null;
};

const putAll = (tree: unknown, path: string, values: Fields) =>
  Object.entries(values).reduce(
    (changed, [inner, value]) => put(changed, [...keysOf(path), ...keysOf(inner)], value),
    tree,
  );

export const createTreeStore = (): TreeStore => {
  const present = new Set<DisconnectWrites>();
  const writes$ = new Subject<string>();
  let root: unknown = null;

  const become = (changed: unknown, path: string) => {
    root = changed;
    writes$.next(path);
  };
  const update = (path: string, values: Fields) => become(putAll(root, path, values), path);

  return {
    read: (path) =>
      keysOf(path).reduce<unknown>(
        (branch, key) => (isMap(branch) && Object.hasOwn(branch, key) ? branch[key] : null),
        root,
      ),
    write: (path, value) => become(put(root, keysOf(path), value), path),
    update,
    enter: () => {
      const disconnectWrites: DisconnectWrites = new Map();
      present.add(disconnectWrites);
      return disconnectWrites;
    },
    leave: (disconnectWrites) => {
      present.delete(disconnectWrites);
      for (const [path, values] of disconnectWrites) update(path, values);
    },
    writes$,
    // Includes the disconnect writes of all clients, as nobody is connected after a restart.
    save: () =>
      [...present]
        .flatMap((disconnectWrites) => [...disconnectWrites])
        .reduce((tree, write) => putAll(tree, ...write), root),
    load: (saved) => {
      root = saved;
    },
  };
};
