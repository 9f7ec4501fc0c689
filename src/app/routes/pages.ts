import type { ComponentType } from 'react';
import { kitSection } from '@/app/developer/kit/kitSection';
import type { RootStackParamList, RouteName } from '@/components/navigation/routes';
import { loadStoreListingPage } from '@/flows/pdp/storeListing/loadStoreListingPage';

type ParamsOf<Params> = [NonNullable<Params>] extends [never]
  ? object
  : undefined extends Params
    ? Partial<NonNullable<Params>>
    : Params;

type LoadPage<Name extends RouteName> = () => Promise<{
  default: ComponentType<ParamsOf<RootStackParamList[Name]>>;
}>;

/** Every route must have a page here, except `home`, which isn't loaded lazily. */
type Pages = { [Name in Exclude<RouteName, 'home'>]: LoadPage<Name> } & { home?: LoadPage<'home'> };

/** Route name to page. A page's code loads when it first opens; its route's parameters are its properties. */
export const pages: Pages = {
  me: () => import('@/flows/ownPage/userFront/UserFrontPageContent'),
  storefront: () => import('@/flows/ownPage/storefront/StoreFrontPageContent'),
  mime: () => import('@/flows/ownPage/userFront/UserFrontPageContent'),
  onboarding: () => import('@/flows/onboarding/OnboardingPageContent'),
  _auth: () => import('@/flows/onboarding/auth/AuthFlowPageContent'),
  _wallet: () => import('@/flows/showGates/wallet/WalletFlowPageContent'),
  _patreon: () => import('@/flows/showGates/membership/PatreonFlowPageContent'),
  _onboarding: () => import('@/flows/onboarding/preferences/OnboardingFlowPageContent'),
  _camera: () => import('@/flows/camera/CameraScreenPage'),
  _mediaPreview: () => import('@/flows/camera/preview/MediaPreviewPageContent'),
  _appBottomSheet: () => import('@/flows/common/appBottomSheet/AppBottomSheetFlow'),
  _guideToDownloadApp: () => import('@/flows/common/GuideToDownloadAppPageContent'),
  _embeddedWebviewPage: async () => ({
    default: (await import('@/components/platform/EmbeddedWebView')).EmbeddedWebView,
  }),
  _notificationPermission: () => import('@/appComponents/notifications/NotificationPermissionPage'),
  _otaUpdatesLogs: () => import('@/app/updates/OtaUpdatesLogsPageContent'),
  _confirmation: () => import('@/components/modals/ConfirmationPageContent'),
  search: () => import('@/flows/search/page/SearchPageContent'),
  settings: () => import('@/flows/settings/SettingsFlow'),
  deleteMyAccount: () => import('@/flows/settings/deleteAccount/DeleteMyAccountPageContent'),
  ordersFlow: () => import('@/flows/orders/OrdersFlow'),
  _orderStatusUpdatedNotification: () => import('@/flows/orders/statusUpdate/OrderStatusUpdatedPageContent'),
  termsOfService: () => import('@/flows/settings/legal/TermsOfServiceScreen'),
  privacyPolicy: () => import('@/flows/settings/legal/PrivacyPolicyScreen'),
  categoryDiscovery: () => import('@/flows/discovery/category/DiscoveryCategoryPageContentWrapper'),
  featuredEvents: () => import('@/flows/discovery/featuredLists/DiscoveryFeaturedEventListPageContent'),
  featuredStores: () => import('@/flows/discovery/featuredLists/DiscoveryFeaturedStoreListPageContent'),
  discoveryEvent: () => import('@/flows/discovery/event/EventDiscoveryPageContentWrapper'),
  profile: () => import('@/flows/profiles/page/ProfilePageContentWrapper'),
  sellerProfile: () => import('@/flows/profiles/page/ProfilePageContentWrapper'),
  userProfile: () => import('@/flows/profiles/page/ProfilePageContentWrapper'),
  becomeASeller: () => import('@/flows/seller-application/SellerApplicationFlowContent'),
  setupRovanta: () => import('@/flows/rovanta/onboarding/RovantaOnboardingFlowContent'),
  createRovanta: () => import('@/flows/rovanta/create/CreateRovantaFlow'),
  editRovanta: () => import('@/flows/rovanta/create/CreateRovantaFlow'),
  startRovanta: () => import('@/flows/rovanta/RovantaStartupPage'),
  scheduleShow: () => import('@/flows/golive/schedule/ScheduleUpcomingShowFlowContent'),
  _sellerOnboarding: () => import('@/flows/seller-application/checklist/SellerOnboardingFlowContent'),
  _categoriesConfirm: () => import('@/flows/seller-application/categories/CategoriesConfirmPageContent'),
  createKesClip: () => import('@/flows/camera/clip/KesClipFlowContent'),
  editKesClip: () => import('@/flows/camera/clip/KesClipFlowContent'),
  goLive: () => import('@/flows/golive/GoLiveFlowContent'),
  showcase: () => import('@/flows/showcase/page/ShowCasePageContent'),
  shareplay: () => import('@/flows/shareplay/page/SharePlayPageContent'),
  storeListingDetail: loadStoreListingPage,
  _editListing: () => import('@/flows/catalog/EditingListFlowContent'),
  messages: () => import('@/flows/community/chat/messagesPage/CommunityPageContent'),
  _chat: () => import('@/flows/community/chat/room/ChatPageContent'),
  _searchChatUsers: () => import('@/flows/community/chat/search/ChatUserSearchPageContent'),
  _shopSearch: () => import('@/flows/shop/search/ShopSearchPageContent'),
  review: () => import('@/flows/videos/linked/SharedReviewPageContent'),
  kesclip_v1: () => import('@/flows/videos/linked/SharedKesClipPageContent'),
  shopifyClips: () => import('@/flows/videos/linked/ShopifyVideoClipPageContent'),
  zqClips: () => import('@/flows/videos/linked/ZQClipsPageContent'),
  userBadge: () => import('@/flows/badges/UserBadgePageContent'),
  referralGifting: () => import('@/flows/referralGifting/entry/ReferralGiftRouteEntryPage'),
  _reclaimReferral: () => import('@/flows/referralGifting/referrals/ReclaimReferralPageContent'),
  _referralGiftingSendGift: () =>
    import('@/flows/referralGifting/send/ReferralGiftingSendGiftFlowPageContent'),
  _referralGiftingClaimGift: () =>
    import('@/flows/referralGifting/claim/ReferralGiftingClaimGiftFlowPageContent'),
  _share: () => import('@/flows/sharing/SharePageContent'),
  _anyVideoClips: () => import('@/flows/videos/player/AnyVideoClipsPageContent'),
  _tutorials: () => import('@/flows/onboarding/tutorials/TutorialsPageContent'),
  slacklogin: () => import('@/flows/onboarding/feedbackLink/SlackLoginPage'),
  _continuousOnboardingPostItem: () => import('@/flows/lessons/post/ContinuousOnboardingPostItemPageContent'),
  debugPanel: () => import('@/app/developer/debugPanel/DebugPanel'),
};

// At a URL of the UI kit, `KitPage` replaces the home page, so that its samples can open the app's other pages.
if (__DEV__ && kitSection !== undefined) pages.home = () => import('@/app/developer/kit/KitPage');
