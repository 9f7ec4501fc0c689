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

/** Opened by its address, the page asks for the order and its records itself. */
type RefundHistoryParams = { orderId: string; order?: Order; records?: OrderRefundRecord[] };
type RefundDetailParams = { order: Order; record: OrderRefundRecord };

export type OrderStackParamList = {
  _orderList: undefined;
  orderDetail: {
    orderId: string;
    mode?: OrderMode;
    /** "notification:reviewRemind" starts the review at once. */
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

/** "modal" shows the flow in a centred card on wide layouts, anything else in a side panel. */
export interface WideFlowParams {
  nonMobileLayout?: 'modal' | 'aside';
  dismissible?: boolean;
}

export type OrdersFlowParams = WideFlowParams & { nested?: boolean };

export interface SellerOnboardingParams {
  /** False: the checklist cannot be left before it is completed. */
  canGoBack?: boolean;
  /** Its button goes on while steps are open. */
  canSkip?: boolean;
  /** After the checklist has closed by its button or by its completion; never after the seller went back. */
  onContinue?: (completed: boolean) => void;
}

export interface StoreCategorySettingsParams {
  /** Also decides what comes next: the page doesn't close by itself, but by `close`. */
  onSave: (categories: readonly ChosenCategory[], close: () => void) => Promise<unknown>;
  buttonText?: string;
  /** Chosen at first, for a store that has no categories. */
  selectCategories?: readonly ChosenCategory[];
  onSelect?: (categories: readonly ChosenCategory[]) => void;
}

/** Those pages of the settings that others open. */
export type SettingsStackParamList = {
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

/** What opens on top of a profile once that is known. */
export type ProfileNavigateTarget =
  | { target: 'listing'; listing: Listing }
  | { target: 'videoClip'; clipId: string }
  | { target: 'userBadgeDetail'; userBadge: UserBadge; scene: string };

/** What every address of a profile accepts besides the name of that profile. */
export interface ProfileRouteParams extends ScreenLinkIdParams {
  /** Not shown: a profile with a title is a plain dark page on every screen. */
  title?: string;
  preview?: ProfilePreview;
  initialTab?: keyof ProfileTabParamList;
  initialNavigateTarget?: ProfileNavigateTarget;
  mobilePresentation?: 'bottomSheet';
  scene?: string;
  /** The show from which the user came. */
  sourceShow?: CurrentShow;
  /** Handed on to the purchases that begin on the page. */
  source?: OrderSource;
  onPageViewed?: (events: AnalyticEvents) => void;
  hideFloatingCanvas?: boolean;
  isShowCaseFocused?: boolean;
}

export interface ShowcaseRouteParams extends ScreenLinkIdParams {
  urlCode: string;
  /** Links carry this key, with any value or none, to ask for the reel alone. */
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
  /** The announced show that this one is. */
  upcomingShowId?: string;
  /** Answers true when it has counted the page view itself. */
  onPageViewed?: (events: AnalyticEvents) => boolean;
}
export type GoLiveStackParamList = { _preview: GoLivePreviewParams | undefined };

interface EditClipParams {
  video: KesClipVideoInfo;
  onDone?: () => void;
}

export interface OnboardingPostParams {
  item: OnboardingPushPostItem;
  /** May be closed at once, and does not count as viewed. */
  testMode?: boolean;
  onCtaButtonPress: () => void;
  /** By one of its buttons. */
  onClose: () => void;
  /** The page has gone. */
  onFinished: () => void;
}

export interface RovantaFormParams {
  /** Once the rule is saved, before the page that says so. */
  onDone?: () => void;
}

interface ClipAddress {
  sellerId: string;
  clipId: string;
}

/** Every page of the root stack by name. Names that begin with "_" never appear in a web address. */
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
        /** Leaves out the welcome. */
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
  /** A film and a picture to begin with, taken before. */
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
    /** Shown until the server's own has come. */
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
        /** Takes the place of closing the flow at its end. */
        onGoBack?: () => void;
      }
    | undefined;
  setupRovanta:
    | {
        /** False when the caller knows that the seller's connections have expired. */
        isActive?: boolean;
        /** After the last step's button only. */
        onFinished?: () => void;
        /** Once, on every way out. */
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
  /** `id` names the gift in the catalogue, `c` the link. */
  referralGifting: { id: string; c?: string };
  /** The rows hand over what they follow; opened by their address the pages ask for themselves. */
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

/** The root stack's handle: opens and leaves pages by name from anywhere. */
export type RootNavigation = StackNavigationProp<RootStackParamList>;
