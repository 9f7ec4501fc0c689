import { distinctUntilChanged, map } from 'rxjs';
import type { PublicConfig } from '@/domain/publicConfig/PublicConfig';
import { config } from '@/services/environment';
import { TolvBridge } from '@/services/native/TolvBridge';
import { publicConfigQuery$ } from './publicConfigQuery$';

const fromConfig = <Value>(read: (publicConfig: PublicConfig) => Value) =>
  publicConfigQuery$.pipe(map(read), distinctUntilChanged());

/** Feature switches: fixed ones, and streams of those that operators can change while the app runs. */
export const featureFlags = {
  enableGiftingTutorial: true,
  enableGlobalTipping: false,
  enableGiveawayForLiveShow: !config.isProd,
  enableGiveawayForUpcomingShow: false,
  discoveryPagerViewEnabled: false,
  enableProfileAnnouncement: false,
  includeStoreReelInClipsTabOfProfile: true,
  fullPageProfile: true,
  sharedVideoClipOpenInProfile: true,
  sellerOnboardingWaitForZqShopCreated: false,
  defaultToApplePay: true,
  showKvrSourcedBadge: true,
  standaloneApplePayCheckout: true,
  enableNewRandomCallAnimation: true,
  enablePiPMode: false,
  facebookLogin$: fromConfig(({ auth }) => auth?.facebook_login_enabled !== false),
  enableReferralGifting$: fromConfig(
    ({ enable_referral_gifting }) => enable_referral_gifting === true || TolvBridge.isInTestFlight === true,
  ),
  allowRemoveCategories$: fromConfig(({ allow_remove_categories }) => allow_remove_categories === true),
  enableKesClipsSeller: fromConfig(({ kvr_features }) => kvr_features?.enable_kes_clips_seller === true),
  videoConfig: fromConfig(({ native_compress_videos, video_cover, order_videos, kes_clips }) => ({
    nativeCompressVideos: native_compress_videos,
    video_cover: video_cover ?? {},
    order_videos,
    kes_clips,
  })),
  moderation$: fromConfig(({ moderation }) => moderation),
  discovery$: fromConfig(({ discovery }) => discovery),
};
