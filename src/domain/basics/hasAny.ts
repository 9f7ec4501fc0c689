export const hasAny = <T>(list: readonly T[] | null | undefined): list is readonly [T, ...T[]] =>
  Array.isArray(list) && list.length > 0;
