import type { Timestamp } from '@/domain/basics/Timestamp';
import { isCreatorProfile } from '@/domain/profile/isCreatorProfile';
import type { PrivateProfile } from '@/domain/profile/PrivateProfile';
import type { Profile } from '@/domain/profile/Profile';
import type { ReadonlyProfile } from '@/domain/profile/ReadonlyProfile';
import type { CheckListConfig, PublicConfig } from '@/domain/publicConfig/PublicConfig';
import type { Store } from '@/domain/show/Store';

const DAY = 86_400_000;

/** The main records behind a seller's checklist. */
export interface SellerRecords {
  profile: Profile;
  privateProfile: PrivateProfile;
  readonlyProfile: ReadonlyProfile;
  store: Store;
  publicConfig: PublicConfig;
}

const isAfter = (time: number | undefined, limit: Timestamp | undefined) =>
  time !== undefined && !!limit && time > limit.toMillis();

/** All false for creators, who are paid in another way. `now` is in ms. */
export const kvrPayStanding = (
  { profile, privateProfile, readonlyProfile, store, publicConfig }: SellerRecords,
  now: number,
) => {
  const isBusiness = !isCreatorProfile(profile);
  const isKvrPayEnabled = isBusiness && readonlyProfile.features?.stripeConnect === true;
  return {
    isKvrPayConnected: isBusiness && privateProfile.kvrPay?.connected === true,
    isKvrPayEnabled,
    isKvrPayEnforced:
      isKvrPayEnabled &&
      (isAfter(store.createdAt?.toMillis(), publicConfig.kvr_pay_remind_after) ||
        isAfter(now, publicConfig.kvr_pay_enforced_after)),
  };
};

/** Ignores the app's own write, which may still fail, until the server has confirmed it and set its time. */
const hasCompleted = (seller: PrivateProfile) =>
  seller.sellerOnboardingCompleted === true &&
  !(seller.sellerOnboardingCompletedBy === 'seller' && seller.sellerOnboardingCompletedAt === null);

/** Whether the seller still has to complete the checklist. `now` is in ms. */
export const isCheckListDue = (
  { profile, privateProfile, store, publicConfig }: SellerRecords,
  checkList: CheckListConfig,
  now: number,
) => {
  const enforcedAfter = checkList.enforced_after ?? publicConfig.seller_onboarding?.enforced_after;
  const limitInDays = checkList.limit_in_days ?? publicConfig.seller_onboarding?.limit_in_days ?? Infinity;
  const isTooOld = !!store.createdAt && (now - store.createdAt.toMillis()) / DAY > limitInDays;
  return (
    publicConfig.enable_seller_onboarding === true &&
    !hasCompleted(privateProfile) &&
    (!enforcedAfter || isAfter(profile.createdAt?.toMillis(), enforcedAfter)) &&
    !isTooOld
  );
};
