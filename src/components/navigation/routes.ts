import type { NavigatorScreenParams } from '@react-navigation/native';
import type { StackNavigationOptions, StackNavigationProp } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import type { Observable } from 'rxjs';
import type { OrderRefundRecord } from '@/api/models/orders';
import type { ConfirmationPageParams } from '@/components/modals/ConfirmationPageParams';
import type { EmbeddedWebViewProps } from '@/components/platform/EmbeddedWebView';
import type { KesClipVideoInfo } from '@/domain/anyVideo/AnyVideo';
import type { UserBadge } from '@/domain/badge/UserBadge';
import type { Listing } from '@/domain/listing/Listing';
import type { OnboardingPushPostItem } from '@/domain/onboardingPosts/OnboardingPushPostItem';
import type { Order, OrderMode } from '@/domain/order/Order';
import type { OrderSource } from '@/domain/order/OrderSource';
import type { ReviewRequest } from '@/domain/order/ReviewRequest';
import type { ChosenCategory } from '@/domain/profile/ChosenCategory';
import type { ProfilePreview } from '@/domain/profile/ProfilePreview';
import type { SentReferralGift } from '@/domain/referral/referralGifts';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import type { FeaturedEvent } from '@/domain/show/FeaturedEvent';
import type { Store } from '@/domain/show/Store';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import type { AnyVideoClipsParams } from './AnyVideoClipsParams';
import type { AppBottomSheetParams } from './AppBottomSheetParams';
import type { CameraRouteParams, MediaPreviewParams } from './cameraParams';
import type { ChatRouteParams, ChatUserSearchParams } from './chatParams';
import type { ListingEditorParams } from './ListingEditorParams';
import type { ScreenLinkIdParams } from './ScreenLinkIdParams';
import type { ShareParams } from './ShareParams';

export type HomeTabParamList = {
  videoFeeds: undefined;
  discovery: { categoryUrlCode?: string } | undefined;
  shop: { categoryUrlCode?: string } | undefined;
  user: ({ alias?: 'storefront' | 'me' } & Partial<NavigatorScreenParams<MeTabParamList>>) | undefined;
};

export type StorefrontTabParamList = {
  home: undefined;
  orders: undefined;
  inventory: undefined;
  clips: undefined;
  rovantas: undefined;
};

export type MeTabParamList = {
  activities: undefined;
  orders: undefined;
  collections: undefined;
};

export type SearchTabParamList = {
  accounts: undefined;
  shows: undefined;
  products: undefined;
};

/** Opened by its URL, the page loads the order and its records itself. */
type RefundHistoryParams = { orderId: string; order?: Order; records?: OrderRefundRecord[] };
type RefundDetailParams = { order: Order; record: OrderRefundRecord };

export type OrderStackParamList = {
  _orderList: undefined;
  orderDetail: {
    orderId: string;
    mode?: OrderMode;
    /** "notification:reviewRemind" starts the review immediately. */
    origin?: string;
    onPageViewed?: (events: AnalyticEvents) => void;
  };
  orderReview: { orderId: string } & Partial<ReviewRequest>;
  orderRefundHistory: RefundHistoryParams;
  _orderRefundDetail: RefundDetailParams;
  orderCancellationHistory: RefundHistoryParams;
  _orderCancellationDetail: RefundDetailParams;
  _orderCustomTrackingInfo: {
    trackingInfo?: string;
    trackingURL?: string;
    onSave: (trackingInfo: string, trackingURL: string) => Promise<unknown>;
  };
};

/** How a flow is shown on wide layouts: "modal" in a centred card, "aside" in a side panel. */
export interface WideFlowParams {
  nonMobileLayout?: 'modal' | 'aside';
  dismissible?: boolean;
}

export type OrdersFlowParams = WideFlowParams & { nested?: boolean };

export interface SellerOnboardingParams {
  /** False: the checklist cannot be left before it is completed. */
  canGoBack?: boolean;
  /** Shows a button to continue while steps are still open. */
  canSkip?: boolean;
  /** Called after the checklist has closed by its button or by its completion, but not if the seller went back. */
  onContinue?: (completed: boolean) => void;
}

export interface StoreCategorySettingsParams {
  /** Saves the categories and decides what comes next: the page stays open until `close` is called. */
  onSave: (categories: readonly ChosenCategory[], close: () => void) => Promise<unknown>;
  buttonText?: string;
  /** Preselected for a store that has no categories yet. */
  selectCategories?: readonly ChosenCategory[];
  onSelect?: (categories: readonly ChosenCategory[]) => void;
}

/** The pages of the settings that other flows open. */
export type SettingsStackParamList = {
  _addressBook: undefined;
  _storeReel: undefined;
  _storeCategorySettings: StoreCategorySettingsParams;
  _storefrontListings: undefined;
  abTest: undefined;
  followers: undefined;
  followings: undefined;
  _referrals: undefined;
  ordersFlow: (OrdersFlowParams & NavigatorScreenParams<OrderStackParamList>) | undefined;
};

export type ProfileTabParamList = {
  Main: undefined;
  Clips: undefined;
  Shows: undefined;
  Storefront: undefined;
  Feeds: undefined;
  Reviews: undefined;
};

export type ProfileStackParamList = {
  home: NavigatorScreenParams<ProfileTabParamList> | undefined;
  about: undefined;
};

/** A page that opens on top of a profile as soon as the profile has loaded. */
export type ProfileNavigateTarget =
  | { target: 'listing'; listing: Listing }
  | { target: 'videoClip'; clipId: string }
  | { target: 'userBadgeDetail'; userBadge: UserBadge; scene: string };

/** Parameters of all profile routes, besides the one that identifies the profile. */
export interface ProfileRouteParams extends ScreenLinkIdParams {
  /** Isn't displayed, but makes the profile a plain dark page on every layout. */
  title?: string;
  preview?: ProfilePreview;
  initialTab?: keyof ProfileTabParamList;
  initialNavigateTarget?: ProfileNavigateTarget;
  mobilePresentation?: 'bottomSheet';
  scene?: string;
  sourceShow?: CurrentShow;
  /** Passed on to the purchases that begin on the page. */
  source?: OrderSource;
  onPageViewed?: (events: AnalyticEvents) => void;
  hideFloatingCanvas?: boolean;
  isShowCaseFocused?: boolean;
}

export interface ShowcaseRouteParams extends ScreenLinkIdParams {
  urlCode: string;
  /** If a link has this key, with any value or none, only the store's reel is shown. */
  reel?: string;
  reelOnly?: boolean;
  present?: string;
  showTicket?: boolean;
  commentsOnly?: boolean;
  isMinimized?: boolean;
  videoOnly?: boolean;
  viewingPastShow?: boolean;
  fromAdmin?: boolean;
  gatedShowPassword?: string;
  isEmbedded?: boolean;
  embedded?: boolean;
  onOpen?: () => void;
  onClosed?: () => void;
  onSwitch?: (index: number, count: number) => void;
}

export interface GoLivePreviewParams {
  /** The announced show that is going live now. */
  upcomingShowId?: string;
  /** Lets the opener log its own page-view event. Return true to suppress the default one. */
  onPageViewed?: (events: AnalyticEvents) => boolean;
}
export type GoLiveStackParamList = { _preview: GoLivePreviewParams | undefined };

interface EditClipParams {
  video: KesClipVideoInfo;
  onDone?: () => void;
}

export interface OnboardingPostParams {
  item: OnboardingPushPostItem;
  /** For tests: the post can be closed immediately, and doesn't count as viewed. */
  testMode?: boolean;
  onCtaButtonPress: () => void;
  /** Called when one of the page's buttons closes it. */
  onClose: () => void;
  /** Called after the page has closed, whatever closed it. */
  onFinished: () => void;
}

export interface RovantaFormParams {
  /** Called when the rule is saved, before the success page opens. */
  onDone?: () => void;
}

interface ClipAddress {
  sellerId: string;
  clipId: string;
}

/** Every page of the root stack by name. Pages whose names begin with "_" have no URL. */
export type RootStackParamList = {
  _otaUpdatesLogs: undefined;
  debugPanel:
    | { type?: 'signIn' | 'tokenSignIn'; email?: string; password?: string; token?: string }
    | undefined;
  slacklogin: { uuid?: string } | undefined;
  home: (NavigatorScreenParams<HomeTabParamList> & ScreenLinkIdParams) | undefined;
  search:
    | (Partial<NavigatorScreenParams<SearchTabParamList>> & {
        /** The tab to open first. */
        type?: keyof SearchTabParamList;
      })
    | undefined;
  me: NavigatorScreenParams<MeTabParamList> | undefined;
  storefront: NavigatorScreenParams<StorefrontTabParamList> | undefined;
  mime: NavigatorScreenParams<MeTabParamList> | undefined;
  onboarding:
    | {
        /** Skips the welcome page. */
        initialRouteName?: '_phoneNumber';
        onCreated?: () => void;
        onDone?: (navigation: RootNavigation) => void;
        onCancel?: () => void;
      }
    | undefined;
  messages: undefined;
  showcase: ShowcaseRouteParams;
  shareplay: { from?: CurrentShow } | undefined;
  _categoriesConfirm: undefined;
  categoryDiscovery: { categoryId: string };
  /** Can start with a video and a cover picture that were taken before. */
  scheduleShow:
    | { screen: '_newShow'; params: { video: string; cover: string; hasUnsaved?: boolean } }
    | undefined;
  createKesClip:
    | { screen: '_selectVideoForClip'; params: { onDone?: () => void } }
    | { screen: '_clipInfo'; params: { videoUri: string; isUnsaved?: boolean; onDone?: () => void } }
    | undefined;
  editKesClip: { screen: '_clipInfo'; params: EditClipParams } | undefined;
  goLive: NavigatorScreenParams<GoLiveStackParamList> | undefined;
  review: { id: string; onPageViewed?: (events: AnalyticEvents) => void };
  kesclip_v1: ClipAddress;
  shopifyClips: ClipAddress;
  zqClips: ClipAddress;
  profile: ProfileRouteParams & { uid: string } & Partial<NavigatorScreenParams<ProfileStackParamList>>;
  sellerProfile: ProfileRouteParams & { sellerUrlCode: string } & Partial<
      NavigatorScreenParams<ProfileStackParamList>
    >;
  userProfile: ProfileRouteParams & { username: string } & Partial<
      NavigatorScreenParams<ProfileStackParamList>
    >;
  storeListingDetail: {
    storeId: string;
    listingId: string;
    /** Shown until the listing has loaded from the server. */
    listing?: Listing;
    source?: OrderSource;
    showSellerInfo?: boolean;
    reel?: boolean;
    nonMobileLayout?: 'modal' | 'aside';
    options?: StackNavigationOptions;
  };
  becomeASeller:
    | {
        /** The campaign link that led here. */
        c?: string;
        nonMobileLayout?: 'modal' | 'aside';
        /** Called at the end of the flow, instead of closing it. */
        onGoBack?: () => void;
      }
    | undefined;
  setupRovanta:
    | {
        /** False when the caller knows that the seller's connections have expired. */
        isActive?: boolean;
        /** Called only after a press on the last step's button. */
        onFinished?: () => void;
        /** Called once, however the flow is closed. */
        onClosed?: () => void;
        nonMobileLayout?: 'modal' | 'aside';
      }
    | undefined;
  createRovanta: RovantaFormParams | undefined;
  editRovanta: RovantaFormParams & { id: string };
  startRovanta: undefined;
  deleteMyAccount: undefined;
  userBadge: { userBadgeId: string; userId?: string; scene?: string };
  termsOfService: undefined;
  privacyPolicy: undefined;
  /** `id` is that of the gift in the catalogue, `c` that of the link. */
  referralGifting: { id: string; c?: string };
  /** The discovery rows pass on their own data. Opened by URL, the pages load it themselves. */
  featuredEvents: { featuredEventsFactory$: () => Observable<FeaturedEvent[]> } | undefined;
  featuredStores: { featuredStoresFactory$: () => Observable<Store[]> } | undefined;
  discoveryEvent: { eventId: string } & ScreenLinkIdParams;
  settings: (WideFlowParams & Partial<NavigatorScreenParams<SettingsStackParamList>>) | undefined;
  ordersFlow: (OrdersFlowParams & Partial<NavigatorScreenParams<OrderStackParamList>>) | undefined;
  _orderStatusUpdatedNotification: { orderId: string };
  _sellerOnboarding: (WideFlowParams & SellerOnboardingParams) | undefined;
  _editListing: WideFlowParams & ListingEditorParams;
  _auth: { screen?: string; params?: object; onCreated?: () => void; onClosed?: () => void } | undefined;
  _wallet: { screen: 'chooseWallet'; params: { liveStreamId: string } };
  _patreon: { screen: 'loginPatreon'; params: { liveStreamId: string } };
  _onboarding: { screen?: 'categories' | 'followStores'; params?: { onComplete?: () => void } } | undefined;
  _camera: CameraRouteParams | undefined;
  _mediaPreview: MediaPreviewParams;
  _guideToDownloadApp: undefined;
  _notificationPermission: { image?: ReactNode; description?: string; onAllow?: () => void } | undefined;
  _share: ShareParams;
  _anyVideoClips: AnyVideoClipsParams;
  _confirmation: ConfirmationPageParams;
  _tutorials: { video: 'gifting' };
  _reclaimReferral: undefined;
  _referralGiftingSendGift: undefined;
  _referralGiftingClaimGift: { receivedReferralGift: SentReferralGift };
  _appBottomSheet: AppBottomSheetParams;
  _shopSearch: { query?: string; onSearch?: (query: string) => void } | undefined;
  _chat: ChatRouteParams;
  _searchChatUsers: ChatUserSearchParams | undefined;
  _embeddedWebviewPage: EmbeddedWebViewProps;
  _continuousOnboardingPostItem: OnboardingPostParams;
};

export type RouteName = keyof RootStackParamList;

/** The root stack's navigation: opens and closes pages by name from anywhere. */
export type RootNavigation = StackNavigationProp<RootStackParamList>;
