import type { ShowRef } from '@/domain/show/ShowRef';

/** Where a host sees the show's products, the giveaway's tile among them. Only a live show has a catalog. */
export const productsScreenOf = (showRef?: ShowRef) =>
  showRef?.type === 'liveShow' ? '_catalogs' : '_listings';
