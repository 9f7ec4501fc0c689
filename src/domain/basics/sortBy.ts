type KeyOf<T> = (item: T) => number | string;

/** Returns a new list in ascending order of the keys. Without a list, returns a function that sorts one. */
export function sortBy<T>(keyOf: KeyOf<T>): (list: readonly T[]) => T[];
export function sortBy<T>(keyOf: KeyOf<T>, list: readonly T[]): T[];
export function sortBy<T>(keyOf: KeyOf<T>, list?: readonly T[]) {
  const sort = (unsorted: readonly T[]) =>
    unsorted
      .map((item) => ({ item, key: keyOf(item) }))
      .sort((a, b) => (a.key < b.key ? -1 : Number(a.key > b.key)))
      .map(({ item }) => item);
  return list ? sort(list) : sort;
}
