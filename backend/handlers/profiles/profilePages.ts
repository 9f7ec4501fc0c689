import { revenueOf } from '@backend/handlers/orders/orderSums';
import type { Documents } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import type { Handlers } from '@backend/rest/router';
import type { PublicFeatures } from '@/api/models/users';

const compact = new Intl.NumberFormat('en-US', { notation: 'compact', maximumFractionDigits: 1 });

const numbersOf = (documents: Documents, uid: string) => {
  if (!documents.has(`profiles/${uid}`)) refuse('NOT_FOUND', 'This user does not exist.');
  const stats = documents.get(`userStats/${uid}`) ?? {};
  return (field: string) => Number(stats[field] ?? 0);
};

/** What everybody may read about a user besides the profile itself. */
export const profilePageHandlers: Handlers = {
  userApiControllerGetUserMetrics: ({ params: { userId }, market: { documents } }) => {
    const count = numbersOf(documents, userId);
    return { followerCnt: count('followerCount'), followingCnt: count('followingCount') };
  },

  userApiControllerGetSellerMetrics: ({ params: { sellerId }, me, market: { documents } }) => {
    const count = numbersOf(documents, sellerId);
    if (!documents.has(`stores/${sellerId}`)) refuse('NOT_FOUND', 'There is no such store.');
    return {
      followerCnt: count('followerCount'),
      followingCnt: count('followingCount'),
      productsSold: compact.format(count('productsSold')),
      productsSoldNumeric: count('productsSold'),
      hoursViewed: compact.format(count('hoursLive')),
      hoursViewedNumeric: count('hoursLive'),
      revenue: me?.uid === sellerId ? revenueOf(documents, sellerId) : 0,
      shippingSpeedOfDayMin: count('shippingSpeedOfDayMin'),
      shippingSpeedOfDayMax: count('shippingSpeedOfDayMax'),
    };
  },

  userApiControllerGetPublicFeatures: ({ params: { userId }, market: { documents } }) => ({
    cloudRecording: false,
    preferReplaysHiddenInApp: false,
    storeReelPopupOnProfile: true,
    storeReplayPopupOnProfile: true,
    ...(documents.get(`readonlyProfiles/${userId}`)?.publicFeatures as Partial<PublicFeatures> | undefined),
  }),
};
