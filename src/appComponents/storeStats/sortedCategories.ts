import type { CategorizedResource } from '@/domain/profile/CategorizedResource';

const keyOf = ({ sequenceNo, createdAt }: CategorizedResource) =>
  sequenceNo ?? createdAt?.toMillis() ?? Infinity;

/** Numbered ones first: numbers are small, and times are not. */
export const compareStoreCategory = (a: CategorizedResource, b: CategorizedResource) =>
  keyOf(a) < keyOf(b) ? -1 : 1;

export const sortedCategories = (categories: readonly CategorizedResource[]) =>
  [...categories].sort(compareStoreCategory);
