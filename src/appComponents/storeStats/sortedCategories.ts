import type { CategorizedResource } from '@/domain/profile/CategorizedResource';

const keyOf = ({ sequenceNo, createdAt }: CategorizedResource) =>
  sequenceNo ?? createdAt?.toMillis() ?? Infinity;

/** Categories with a `sequenceNo` first, then by creation time: every timestamp is larger than a sequence number. */
export const compareStoreCategory = (a: CategorizedResource, b: CategorizedResource) =>
  keyOf(a) < keyOf(b) ? -1 : 1;

export const sortedCategories = (categories: readonly CategorizedResource[]) =>
  [...categories].sort(compareStoreCategory);
