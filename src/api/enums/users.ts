import type { WordOf } from './WordOf';

export const UserType = {
  Guest: 'guest',
  Normal: 'normal',
  Seller: 'seller',
  VerifiedSeller: 'verifiedSeller',
} as const;
export type UserType = WordOf<typeof UserType>;
export {
  UserType as AccountItemUserTypeEnum,
  UserType as CreateUserGroupDtoUserTypeEnum,
  UserType as FeedAuthorUserTypeEnum,
  UserType as SearchApiControllerSearchOrdersBuyerUserTypeEnum,
  UserType as SearchApiControllerSearchProfilesUserTypeEnum,
  UserType as SearchApiControllerSearchProfilesFollowingsUserTypeEnum,
};

export const PostContentType = { Video: 'video', RichText: 'richText' } as const;
export type PostContentType = WordOf<typeof PostContentType>;
export {
  PostContentType as AddOnboardingPushRequestContentTypeEnum,
  PostContentType as OnboardingPushItemContentTypeEnum,
  PostContentType as UpdateOnboardingPushRequestContentTypeEnum,
};

export const StoreType = { Business: 'Business', Creator: 'Creator', Vfs: 'VFS' } as const;
export type StoreType = WordOf<typeof StoreType>;
export {
  StoreType as AddOnboardingPushRequestVisibleToEnum,
  StoreType as AppSellerApplicationItemStoreTypeEnum,
  StoreType as BaseAppSellerApplicationItemStoreTypeEnum,
  StoreType as BaseProfileItemStoreTypeEnum,
  StoreType as CreateAppSellerApplicationRequestV3StoreTypeEnum,
  StoreType as EditAppSellerApplicationRequestStoreTypeEnum,
  StoreType as FeedAuthorStoreTypeEnum,
  StoreType as OnboardingPushItemVisibleToEnum,
  StoreType as OrderProfileItemStoreTypeEnum,
  StoreType as PatchAppSellerApplicationRequestStoreTypeEnum,
  StoreType as PatchStoreV2RequestStoreTypeEnum,
  StoreType as ProfileItemStoreTypeEnum,
  StoreType as ProfileItemWithMetadataStoreTypeEnum,
  StoreType as ProfilesFollowerItemStoreTypeEnum,
  StoreType as PurchasedStoresItemStoreTypeEnum,
  StoreType as RecipientItemStoreTypeEnum,
  StoreType as UpdateOnboardingPushRequestVisibleToEnum,
};

export const ApplicationType = { Host: 'HOST', Seller: 'SELLER' } as const;
export type ApplicationType = WordOf<typeof ApplicationType>;
export {
  ApplicationType as AppSellerApplicationItemApplicationTypeEnum,
  ApplicationType as BaseAppSellerApplicationItemApplicationTypeEnum,
  ApplicationType as CreateAppSellerApplicationRequestV2ApplicationTypeEnum,
};

export const LiveStreamExperience = {
  Beginner: 'BEGINNER',
  Intermediate: 'INTERMEDIATE',
  Pro: 'PRO',
} as const;
export type LiveStreamExperience = WordOf<typeof LiveStreamExperience>;
export {
  LiveStreamExperience as AppSellerApplicationItemLiveStreamExperienceRateEnum,
  LiveStreamExperience as BaseAppSellerApplicationItemLiveStreamExperienceRateEnum,
  LiveStreamExperience as CreateAppSellerApplicationRequestV2LiveStreamExperienceRateEnum,
  LiveStreamExperience as CreateAppSellerApplicationRequestV3LiveStreamExperienceRateEnum,
};

export const CreateCustomNotificationDTOTypeEnum = {
  UserGroupUsers: 'UserGroupUsers',
  ProfileFollowers: 'ProfileFollowers',
  ProfileFollowing: 'ProfileFollowing',
  Profile: 'Profile',
} as const;
export type CreateCustomNotificationDTOTypeEnum = WordOf<typeof CreateCustomNotificationDTOTypeEnum>;

export const AdminOrSeller = { Admin: 'admin', Seller: 'seller' } as const;
export type AdminOrSeller = WordOf<typeof AdminOrSeller>;
export {
  AdminOrSeller as PrivateProfilesPayoutHistoryItemWithIdSourceTypeEnum,
  AdminOrSeller as OrderApiControllerExportLiveStreamOrdersAsCSVTargetEnum,
  AdminOrSeller as SearchApiControllerSearchPrivateProfilesPayoutHistorySourceTypeEnum,
};

export const UnlinkSignInProvidersRequestProvidersEnum = {
  AppleCom: 'apple.com',
  Phone: 'phone',
  Password: 'password',
  FacebookCom: 'facebook.com',
} as const;
export type UnlinkSignInProvidersRequestProvidersEnum = WordOf<
  typeof UnlinkSignInProvidersRequestProvidersEnum
>;

export const ProfileFilter = {
  Any: 'any',
  FirstName: 'firstName',
  LastName: 'lastName',
  Email: 'email',
  StoreFrontName: 'storeFrontName',
  Username: 'username',
} as const;
export type ProfileFilter = WordOf<typeof ProfileFilter>;
export { ProfileFilter as SearchApiControllerSearchProfilesFilterByEnum };
