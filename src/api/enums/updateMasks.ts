import type { WordOf } from './WordOf';

export const PatchAppSellerApplicationRequestUpdateMaskEnum = {
  Message: 'message',
  StoreType: 'storeType',
} as const;
export type PatchAppSellerApplicationRequestUpdateMaskEnum = WordOf<
  typeof PatchAppSellerApplicationRequestUpdateMaskEnum
>;

export const PatchBadgeRequestUpdateMaskEnum = {
  Name: 'name',
  Description: 'description',
  CurrentStep: 'currentStep',
  Limit: 'limit',
  Url: 'url',
} as const;
export type PatchBadgeRequestUpdateMaskEnum = WordOf<typeof PatchBadgeRequestUpdateMaskEnum>;

export const PatchCategoryDiscoveryRowRequestUpdateMaskEnum = {
  Enabled: 'enabled',
  Title: 'title',
  UrlCode: 'urlCode',
  CategoryIds: 'categoryIds',
} as const;
export type PatchCategoryDiscoveryRowRequestUpdateMaskEnum = WordOf<
  typeof PatchCategoryDiscoveryRowRequestUpdateMaskEnum
>;

export const PatchLinkRequestUpdateMaskEnum = { SentSuccess: 'sentSuccess' } as const;
export type PatchLinkRequestUpdateMaskEnum = WordOf<typeof PatchLinkRequestUpdateMaskEnum>;

export const PatchLiveStreamRequestUpdateMaskEnum = {
  SoldOutAction: 'soldOutAction',
  Mode: 'mode',
  ShowCustomization: 'showCustomization',
} as const;
export type PatchLiveStreamRequestUpdateMaskEnum = WordOf<typeof PatchLiveStreamRequestUpdateMaskEnum>;

export const PatchPackageTemplateRequestUpdateMaskEnum = {
  IsDefault: 'isDefault',
  ImageUrl: 'imageUrl',
  Name: 'name',
  Description: 'description',
  ShippingPrice: 'shippingPrice',
  ShippingCost: 'shippingCost',
  CarrierId: 'carrierId',
  ParcelTemplateId: 'parcelTemplateId',
  Width: 'width',
  Height: 'height',
  Depth: 'depth',
  Weight: 'weight',
  DistanceUnit: 'distanceUnit',
  SignatureConfirmationId: 'signatureConfirmationId',
  MassUnit: 'massUnit',
  ServiceLevelId: 'serviceLevelId',
} as const;
export type PatchPackageTemplateRequestUpdateMaskEnum = WordOf<
  typeof PatchPackageTemplateRequestUpdateMaskEnum
>;

export const PatchPrivateProfileDtoUpdateMaskEnum = {
  DefaultVisibility: 'defaultVisibility',
  ShouldStartShowByWeb: 'shouldStartShowByWeb',
  PrintFormat: 'printFormat',
  MccCode: 'mccCode',
  BusinessLocationConfirmed: 'businessLocationConfirmed',
  StoreInfoConfirmed: 'storeInfoConfirmed',
  ShippingOptionsConfirmed: 'shippingOptionsConfirmed',
} as const;
export type PatchPrivateProfileDtoUpdateMaskEnum = WordOf<typeof PatchPrivateProfileDtoUpdateMaskEnum>;

export const PatchReadonlyProfileRequestUpdateMaskEnum = {
  CommissionRate: 'commissionRate',
  TaxIdConfirmed: 'taxIDConfirmed',
  Notes: 'notes',
} as const;
export type PatchReadonlyProfileRequestUpdateMaskEnum = WordOf<
  typeof PatchReadonlyProfileRequestUpdateMaskEnum
>;

export const PatchReferralGiftRequestUpdateMaskEnum = { Active: 'active' } as const;
export type PatchReferralGiftRequestUpdateMaskEnum = WordOf<typeof PatchReferralGiftRequestUpdateMaskEnum>;

export const PatchShipmentTrackingRecordItemRequestUpdateMaskEnum = {
  TrackingNumber: 'trackingNumber',
  TrackingUrlProvider: 'trackingUrlProvider',
  Carrier: 'carrier',
  IsRemoved: 'isRemoved',
  Status: 'status',
  TransactionId: 'transactionId',
} as const;
export type PatchShipmentTrackingRecordItemRequestUpdateMaskEnum = WordOf<
  typeof PatchShipmentTrackingRecordItemRequestUpdateMaskEnum
>;

export const PatchShopifyStoreRequestUpdateMaskEnum = {
  ShopName: 'shopName',
  AutoSync: 'autoSync',
  AccessToken: 'accessToken',
  Uuid: 'uuid',
  LocationId: 'locationId',
  NeedRefreshToken: 'needRefreshToken',
} as const;
export type PatchShopifyStoreRequestUpdateMaskEnum = WordOf<typeof PatchShopifyStoreRequestUpdateMaskEnum>;

export const PatchShowEventRequestUpdateMaskEnum = {
  FeaturedStoreStackName: 'featuredStoreStackName',
  BackgroundUrl: 'backgroundURL',
  VerticalBackgroundUrl: 'verticalBackgroundURL',
  PreviewVideoUrl: 'previewVideoURL',
  VisibleOnCategoryBanner: 'visibleOnCategoryBanner',
  CategoryCoverUrl: 'categoryCoverUrl',
  ShowCover: 'showCover',
} as const;
export type PatchShowEventRequestUpdateMaskEnum = WordOf<typeof PatchShowEventRequestUpdateMaskEnum>;

export const PatchStoreListingRequestUpdateMaskEnum = {
  Status: 'status',
  Tags: 'tags',
  Variants: 'variants',
  Dims: 'dims',
  Weight: 'weight',
  ShippingSurcharge: 'shippingSurcharge',
  TaxCode: 'taxCode',
  Nontaxable: 'nontaxable',
} as const;
export type PatchStoreListingRequestUpdateMaskEnum = WordOf<typeof PatchStoreListingRequestUpdateMaskEnum>;

export const PatchStoreV2RequestUpdateMaskEnum = {
  Name: 'name',
  Bio: 'bio',
  Announcement: 'announcement',
  EvergreenVideo: 'evergreenVideo',
  ShortDescription: 'shortDescription',
  SellerPasscode: 'sellerPasscode',
  SecondOfShippingLabelGeneration: 'secondOfShippingLabelGeneration',
  ShippingFee: 'shippingFee',
  AdjustedKestrixShippingFee: 'adjustedKestrixShippingFee',
  DefaultCoverImage: 'defaultCoverImage',
  Tags: 'tags',
  Badges: 'badges',
  SalesTaxRate: 'salesTaxRate',
  StoreType: 'storeType',
} as const;
export type PatchStoreV2RequestUpdateMaskEnum = WordOf<typeof PatchStoreV2RequestUpdateMaskEnum>;

export const PatchUpcomingShowDtoUpdateMaskEnum = {
  Title: 'title',
  StartsAt: 'startsAt',
  Permission: 'permission',
  EventId: 'eventId',
  EventTemplateId: 'eventTemplateId',
  PreviewVideoUrl: 'previewVideoURL',
  CoverImage: 'coverImage',
  TranscodeStatus: 'transcodeStatus',
  ShowCustomization: 'showCustomization',
} as const;
export type PatchUpcomingShowDtoUpdateMaskEnum = WordOf<typeof PatchUpcomingShowDtoUpdateMaskEnum>;

export const PatchVideoMessageRequestUpdateMaskEnum = { VideoUrl: 'videoURL', Emoji: 'emoji' } as const;
export type PatchVideoMessageRequestUpdateMaskEnum = WordOf<typeof PatchVideoMessageRequestUpdateMaskEnum>;

export const UpdateUserParamsUpdateMaskEnum = { PhoneNumber: 'phoneNumber' } as const;
export type UpdateUserParamsUpdateMaskEnum = WordOf<typeof UpdateUserParamsUpdateMaskEnum>;

export const UpdateUserParamsV2UpdateMaskEnum = {
  FirstName: 'firstName',
  LastName: 'lastName',
  Username: 'username',
  Email: 'email',
  Bio: 'bio',
  Avatar: 'avatar',
  HideBadgeInProfile: 'hideBadgeInProfile',
} as const;
export type UpdateUserParamsV2UpdateMaskEnum = WordOf<typeof UpdateUserParamsV2UpdateMaskEnum>;
