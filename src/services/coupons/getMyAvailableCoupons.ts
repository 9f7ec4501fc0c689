import { type StoredRedeemedCoupon, UniversalRedeemedCoupon } from '@/domain/coupon/UniversalRedeemedCoupon';
import { cloud } from '@/services/cloud';
import { currentUserId } from '@/services/session/currentUserId';

/** The buyer's coupons that are neither used nor expired. */
export const getMyAvailableCoupons = async (): Promise<UniversalRedeemedCoupon[]> => {
  const uid = currentUserId();
  if (!uid) return [];
  const { docs } = await cloud
    .firestore()
    .collection<StoredRedeemedCoupon>('redeemedCoupons')
    .where('buyerId', '==', uid)
    .where('used', '==', false)
    .where('coupon.expiredAt', '>=', new Date())
    .get();
  return docs.flatMap((doc) => {
    const held = doc.data();
    return held ? UniversalRedeemedCoupon.fromClientModel({ ...held, id: doc.id }) : [];
  });
};
