import type { OrderVideoCriteria } from '@/services/videos/queryOrderVideos';

/**
 * The criteria for public reviews, newest first: those that a seller has received, or those that a buyer has written.
 */
export const publicReviews = (uid: string, whose: 'toSeller' | 'byBuyer'): OrderVideoCriteria => ({
  mode: 'buyer',
  type: 'reviews',
  uid,
  availableOnly: true,
  publicOnly: true,
  isSeller: whose === 'toSeller',
  sortDir: 'desc',
});
