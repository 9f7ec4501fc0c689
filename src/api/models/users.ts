import type { ProfileVisibility } from '@/api/enums/permissions';
import type {
  PatchPrivateProfileDtoUpdateMaskEnum,
  UpdateUserParamsV2UpdateMaskEnum,
} from '@/api/enums/updateMasks';
import type { LiveStreamExperience, StoreType } from '@/api/enums/users';
import type { AddressItem } from './records';

export interface CreateFollowerDto {
  /** The show in which the user was followed. */
  source?: { type: 'LIVE_STREAM'; liveStreamId: string } | { type: 'UPCOMING_SHOW'; upcomingShowId: string };
}
export interface CreateGuestUserRequest {
  firstName: string;
  lastName: string;
  email: string;
}
export interface CreateUserParamsV2 {
  username?: string;
  firstName?: string;
  lastName?: string;
  email?: string;
}
export interface UpdateUserParamsV2 {
  updateMask: UpdateUserParamsV2UpdateMaskEnum[];
  avatar?: string | null;
  username?: string | null;
  firstName?: string | null;
  lastName?: string | null;
  email?: string | null;
  bio?: string | null;
  hideBadgeInProfile?: boolean | null;
}
/** `pos` is an index in `extraAddresses`. Without it, the default address is changed or deleted; -1 adds a new one. */
export type UpdateBuyerAddressRequest =
  { address: AddressItem; asDefault: boolean; pos?: number } | { deleteThis: true; pos?: number };

export interface SellerBalance {
  withdrawableBalance: number;
  withdrawablePendingBalance: number;
}
export interface PublicFeatures {
  cloudRecording: boolean;
  preferReplaysHiddenInApp: boolean;
  storeReelPopupOnProfile: boolean;
  storeReplayPopupOnProfile: boolean;
}
export interface UserMetrics {
  followerCnt: number;
  followingCnt: number;
}
export interface SellerMetrics extends UserMetrics {
  productsSold: string;
  hoursViewed: string;
  productsSoldNumeric: number;
  hoursViewedNumeric: number;
  revenue: number;
  shippingSpeedOfDayMin: number;
  shippingSpeedOfDayMax: number;
}

export interface PatchPrivateProfileDto {
  updateMask: PatchPrivateProfileDtoUpdateMaskEnum[];
  defaultVisibility?: ProfileVisibility | null;
  shouldStartShowByWeb?: boolean | null;
  printFormat?: string | null;
  mccCode?: string | null;
  businessLocationConfirmed?: boolean | null;
  storeInfoConfirmed?: boolean | null;
  shippingOptionsConfirmed?: boolean | null;
}

type SocialAccount =
  `${'instagram' | 'facebook' | 'tiktok' | 'youtube' | 'lemon8' | 'snapchat' | 'twitter'}Url`;
export interface CreateAppSellerApplicationRequestV3 {
  storeType: StoreType;
  sellerCode: string;
  firstName: string;
  lastName: string;
  storeName: string;
  email: string;
  phone: string;
  socialAccounts: Partial<Record<SocialAccount, string>>;
  country: string;
  sellerAddress: AddressItem;
  productSource: string;
  allowSMS: boolean;
  liveStreamExperienceRate?: LiveStreamExperience;
}
