import { of, ofWithMore, plain } from './event';

type Seller = 'sellerId' | 'sellerName';

export const sellerEvents = {
  sellerApplicationAborted: ofWithMore<'platform'>(),
  sellerApplicationAllowSmsSelected: of<'platform' | 'checked'>(),
  sellerApplicationGetStartedButtonPressed: of<'platform'>(),
  sellerApplicationGotoSellerDashboardPressed: of<'platform'>(),
  sellerApplicationMutualArbitrationAgreementLinkPressed: of<'platform'>(),
  sellerApplicationOpen: ofWithMore<'platform'>(),
  sellerApplicationPrivacyPolicyLinkPressed: of<'platform'>(),
  sellerApplicationSubmitButtonPressed: of<'platform'>(),
  sellerApplicationSubmitted: ofWithMore<
    | 'platform'
    | 'sellerType'
    | 'sellerCode'
    | 'sellerName'
    | 'sellerEmail'
    | 'sellerMobile'
    | 'sellerSocialUrls'
  >(),
  sellerApplicationTermsAndConditionsLinkPressed: of<'platform'>(),
  sellerDropshipProductAddedToStorefront: of<Seller | 'id' | 'name' | 'dropshipProductId'>(),
  sellerDropshipProductRemovedFromStorefront: of<Seller | 'id' | 'name' | 'dropshipProductId'>(),
  sellerOnboardingCategoriesSelected: of<Seller>(),
  sellerOnboardingCompleted: of<Seller>(),
  sellerOnboardingProfileCompleted: of<Seller>(),
  sellerOnboardingProfilePictureAdded: of<Seller>(),
  sellerOnboardingStoreReelPosted: of<Seller>(),
  sellerProductAdded: of<Seller | 'id' | 'name'>(),
  sellerProductAddedToStorefront: of<Seller | 'id' | 'name'>(),
  sellerProductRemoved: of<Seller | 'id' | 'name'>(),
  sellerProductRemovedFromStorefront: of<Seller | 'id' | 'name'>(),
  sellerProfileClipsTabPressed: plain,
  sellerProfileFeedsTabPressed: plain,
  sellerProfileOpen: of<Seller | 'showType' | 'scene'>(),
  sellerProfileShowsTabPressed: plain,
  sellerProfileStoreProductPressed: plain,
  sellerProfileStoreProductPurchase: plain,
  sellerProfileStoreProductPurchaseComplete: plain,
  sellerProfileStoreTabPressed: plain,
  sellerSettingsBusinessLocationMenuPressed: plain,
  sellerSettingsBusinessLocationUpdate: plain,
  sellerSettingsOpenSellerDashboardMenuPressed: plain,
  sellerSettingsPayoutMenuPressed: plain,
  sellerSettingsPayoutWithdraw: of<'allOrNothing'>(),
  sellerSettingsShoppingOptionsSetOwnShippingFee: of<'shippingFee'>(),
  sellerSettingsShoppingOptionsSetUsps: plain,
  sellerSettingsStoreInfoMenuPressed: plain,
  sellerSettingsStoreInfoUpdate: plain,
  sellerSettingsStoreReelMenuPressed: plain,
  sellerSettingsStoreReelUpdate: plain,
  sellerSettingsSupportContactSupportMenuPressed: plain,
  sellerSettingsSupportMenuPressed: plain,
  sellerSettingsTaxSettingsMenuPressed: plain,
  sellerStoreReelPosted: of<Seller>(),
  openSellerDashboardPressed: of<'from'>(),
  storeFrontManagementInventoryShopifySyncPressed: plain,
  rovantaCreated: of<Seller | 'id' | 'channelId' | 'channelType' | 'destType' | 'postType'>(),
  rovantaStart: of<Seller>(),
  rovantaUpdated: of<Seller | 'id' | 'channelId' | 'channelType' | 'destType' | 'postType'>(),
  kesclipDeleted: of<Seller | 'id' | 'title'>(),
  kesclipUpdated: of<Seller | 'id' | 'title'>(),
  kesclipUploaded: of<Seller | 'id' | 'title'>(),
};
