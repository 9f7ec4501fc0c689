export const plural = (count: number, { one, other }: { one: string; other: string }) =>
  count === 1 ? one : other;
