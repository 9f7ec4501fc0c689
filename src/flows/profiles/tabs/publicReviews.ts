import type { OrderVideoCriteria } from '@/services/videos/queryOrderVideos';

/** The reviews that everybody may see, the latest first: those that a seller got, or those that a buyer wrote. */
export const publicReviews = (uid: string, whose: 'toSeller' | 'byBuyer'): OrderVideoCriteria => ({
  mode: 'buyer',
  type: 'reviews',
  uid,
  availableOnly: true,
  publicOnly: true,
  isSeller: whose === 'toSeller',
  sortDir: 'desc',
});
