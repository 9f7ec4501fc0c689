import { CardStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack';
import { BlurView } from 'expo-blur';
import { Platform, StyleSheet } from 'react-native';
import { HeaderBackIcon } from '@/components/header/HeaderBackIcon';
import { HeaderButton } from '@/components/header/HeaderButton';
import { MultilineHeaderTitle } from '@/components/header/MultilineHeaderTitle';
import { screenOptionsForDarkMode } from '@/components/header/screenOptionsForDarkMode';
import { screenOptionsForLightMode } from '@/components/header/screenOptionsForLightMode';
import { isMobileLayout } from '@/components/layout/isMobileLayout';
import { adaptiveCenterModalOptions } from '@/components/modals/adaptiveCenterModalOptions';
import { adaptiveWrapperOptions } from '@/components/modals/adaptiveWrapperOptions';
import { centerModalOption } from '@/components/modals/centerModalOption';
import type { RootStackParamList, RouteName } from '@/components/navigation/routes';
import type { PageOptions } from '@/components/navigation/wrapPage';

type Options = StackNavigationOptions;
type OptionsByRoute = {
  [Name in RouteName]: PageOptions<NonNullable<RootStackParamList[Name]>, Options>;
};

const isWeb = Platform.OS === 'web';
const { clear, white, fill } = StyleSheet.create({
  clear: { backgroundColor: 'transparent' },
  white: { backgroundColor: 'white' },
  fill: StyleSheet.absoluteFill,
});

const withoutHeader: Options = { headerShown: false };
/** Shown over the previous page, which stays visible and mounted. */
const overlay: Options = {
  cardOverlayEnabled: true,
  animation: 'none',
  detachPreviousScreen: false,
  cardStyle: clear,
  headerShown: false,
};
const transparentOverlay: Options = { ...overlay, presentation: 'transparentModal' };
/** A white page on phone layouts. On wide layouts, the page draws a panel or a card over the previous page. */
const lightAdaptive = adaptiveWrapperOptions((isMobile) =>
  screenOptionsForLightMode(isMobile ? {} : transparentOverlay),
);
const adaptiveCenterModal = adaptiveCenterModalOptions();
const adaptiveWrapper = adaptiveWrapperOptions();
const clipFlow = adaptiveWrapperOptions((isMobile) =>
  isMobile && Platform.OS === 'ios' ? { animation: 'slide_from_bottom' } : {},
);

const profile: OptionsByRoute['profile'] = ({ route: { params } }) =>
  params?.mobilePresentation === 'bottomSheet' || !isMobileLayout() ? transparentOverlay : withoutHeader;

/** How each page of the root stack is presented. */
export const screenOptions: OptionsByRoute = {
  _otaUpdatesLogs: { title: 'OTA Updates Logs' },
  debugPanel: { title: 'Debug Panel' },
  slacklogin: centerModalOption,
  home: { headerShown: false, animation: 'none' },
  search: { title: 'Search', headerShown: false },
  me: withoutHeader,
  storefront: withoutHeader,
  mime: withoutHeader,
  onboarding: ({ route: { params } }) => ({
    headerShown: false,
    detachPreviousScreen: false,
    animation: params?.onDone ? 'default' : 'none',
  }),
  messages: withoutHeader,
  showcase: {
    presentation: 'transparentModal',
    detachPreviousScreen: false,
    animation: 'none',
    gestureEnabled: false,
    cardStyle: clear,
    headerShown: false,
  },
  shareplay: overlay,
  _categoriesConfirm: centerModalOption,
  categoryDiscovery: { headerShown: false, animation: 'none' },
  scheduleShow: adaptiveWrapper,
  createKesClip: clipFlow,
  editKesClip: clipFlow,
  goLive: adaptiveWrapper,
  review: adaptiveCenterModal,
  kesclip_v1: adaptiveCenterModal,
  shopifyClips: adaptiveCenterModal,
  zqClips: adaptiveCenterModal,
  profile,
  sellerProfile: profile,
  userProfile: profile,
  storeListingDetail: ({ route: { params } }) => ({
    title: '',
    headerShown: false,
    headerBackTitle: '',
    headerBackButtonDisplayMode: 'minimal',
    ...(isMobileLayout()
      ? { animation: 'default', detachPreviousScreen: !isWeb, cardStyle: white }
      : { animation: 'none', cardOverlayEnabled: true, detachPreviousScreen: false, cardStyle: clear }),
    ...params?.options,
  }),
  becomeASeller: lightAdaptive,
  setupRovanta: lightAdaptive,
  createRovanta: lightAdaptive,
  editRovanta: lightAdaptive,
  startRovanta: centerModalOption,
  deleteMyAccount: () => ({ title: 'Delete Account', headerShown: !isWeb && isMobileLayout() }),
  userBadge: {
    presentation: 'transparentModal',
    headerShown: false,
    animation: 'none',
    cardStyle: clear,
  },
  termsOfService: { title: 'Terms of Service' },
  privacyPolicy: { title: 'Privacy Policy' },
  referralGifting: overlay,
  featuredEvents: screenOptionsForDarkMode({ title: 'Featured' }),
  featuredStores: screenOptionsForDarkMode({ title: 'Top Shows' }),
  discoveryEvent: withoutHeader,
  settings: lightAdaptive,
  ordersFlow: ({ route: { params } }) =>
    params?.nested
      ? screenOptionsForLightMode({
          headerShown: false,
          cardOverlayEnabled: true,
          cardStyle: clear,
          headerBackTitle: 'Back',
        })
      : lightAdaptive(),
  _orderStatusUpdatedNotification: adaptiveCenterModalOptions(() => ({
    headerShown: false,
    gestureEnabled: false,
    cardStyleInterpolator: CardStyleInterpolators.forModalPresentationIOS,
    cardStyle: clear,
  })),
  _sellerOnboarding: lightAdaptive,
  _editListing: lightAdaptive,
  _auth: centerModalOption,
  _wallet: centerModalOption,
  _patreon: centerModalOption,
  _onboarding: overlay,
  _camera: ({ route: { params }, navigation }) => ({
    presentation: params?.animation === 'push' ? 'card' : 'modal',
    headerMode: 'screen',
    headerTintColor: '#fff',
    headerTransparent: true,
    headerBackground: () => <BlurView intensity={100} tint="dark" style={fill} />,
    title: params?.title ?? 'Capture',
    headerTitle: MultilineHeaderTitle,
    headerTitleAlign: 'center',
    headerTitleStyle: params?.titleStyle,
    // Beside a long title the margins would leave "Cancel" too little room on a small phone.
    headerTitleContainerStyle: { marginHorizontal: 0 },
    headerLeft: ({ tintColor }) => (
      <HeaderButton title="Cancel" tintColor={tintColor} onPress={navigation.goBack} />
    ),
  }),
  // On phone layouts the header's arrow is the way back.
  _mediaPreview: adaptiveWrapperOptions((isMobile) =>
    isMobile
      ? {
          headerShown: true,
          headerTransparent: true,
          title: ' ',
          headerBackImage: () => <HeaderBackIcon fill="white" />,
        }
      : {},
  ),
  _guideToDownloadApp: overlay,
  _notificationPermission: overlay,
  _share: centerModalOption,
  _anyVideoClips: adaptiveCenterModalOptions((isMobile) => ({
    // In a browser, a detached page has no size, so a grid of videos on it would lose its scroll position.
    detachPreviousScreen: isMobile && !isWeb,
  })),
  _confirmation: centerModalOption,
  _tutorials: adaptiveWrapper,
  _reclaimReferral: transparentOverlay,
  _referralGiftingSendGift: overlay,
  _referralGiftingClaimGift: overlay,
  _appBottomSheet: transparentOverlay,
  _shopSearch: { headerShown: false, animation: 'none', presentation: 'transparentModal' },
  _chat: adaptiveWrapper,
  _searchChatUsers: withoutHeader,
  _embeddedWebviewPage: { title: '' },
  _continuousOnboardingPostItem: ({ route: { params } }) =>
    adaptiveCenterModalOptions((isMobile) => ({
      ...(isMobile && screenOptionsForLightMode({})),
      headerShown: isMobile,
      headerTitle: MultilineHeaderTitle,
      headerLeft: () => null,
      headerRight: () => null,
      headerTitleAlign: 'center',
      title: [params?.item?.title, params?.item?.subTitle].filter((line) => line?.trim()).join('\n'),
      gestureEnabled: false,
      cardStyleInterpolator: CardStyleInterpolators.forModalPresentationIOS,
      ...(isMobile && { cardStyle: white }),
    }))(),
};

/** Small pages that mostly open over another one: a spinner would only flicker while their code loads. */
export const pagesWithoutSpinner: ReadonlySet<RouteName> = new Set([
  'slacklogin',
  '_categoriesConfirm',
  'review',
  'startRovanta',
  'deleteMyAccount',
  'userBadge',
  'termsOfService',
  'privacyPolicy',
  'referralGifting',
  'featuredStores',
  '_orderStatusUpdatedNotification',
  '_wallet',
  '_patreon',
  '_camera',
  '_mediaPreview',
  '_notificationPermission',
  '_share',
  '_reclaimReferral',
  '_referralGiftingSendGift',
  '_referralGiftingClaimGift',
  '_appBottomSheet',
  '_searchChatUsers',
]);
