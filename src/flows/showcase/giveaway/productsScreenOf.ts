import type { ShowRef } from '@/domain/show/ShowRef';

/** Returns the screen on which a host sees the show's products and giveaway. Only live shows have a catalog. */
export const productsScreenOf = (showRef?: ShowRef) =>
  showRef?.type === 'liveShow' ? '_catalogs' : '_listings';
