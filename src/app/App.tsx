import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { PortalHost, PortalProvider } from '@gorhom/portal';
import { memo, type PropsWithChildren, Suspense } from 'react';
import { Platform } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { AppContextProvider } from '@/appComponents/AppContext';
import { CommonAPIProvider } from '@/appComponents/commonActions/CommonAPIProvider';
import { NotificationHandlers } from '@/appComponents/notifications/push/NotificationHandlers';
import { GlobalSearchContextProvider } from '@/appComponents/search/GlobalSearchContext';
import { SellerOnboardingContextProvider } from '@/appComponents/sellerOnboarding/SellerOnboardingContext';
import { SellerOnboardingInitializer } from '@/appComponents/sellerOnboarding/SellerOnboardingInitializer';
import { AdminLoginAlert } from '@/appComponents/session/AdminLoginAlert';
import { DefaultLoadingIndicator } from '@/components/actions/DefaultLoadingIndicator';
import { LoadingIndicatorProvider } from '@/components/actions/LoadingIndicatorProvider';
import { ButtonVariant } from '@/components/buttons/ButtonVariant';
import { DefaultButtonVariantProvider } from '@/components/buttons/DefaultButtonVariantProvider';
import type { ErrorFallbackProps } from '@/components/errors/ErrorBoundary';
import { ErrorFallback } from '@/components/errors/ErrorFallback';
import { TouchEventBoundary } from '@/components/errors/TouchEventBoundary';
import { withErrorBoundary } from '@/components/errors/withErrorBoundary';
import { AppLayoutProvider } from '@/components/layout/AppLayoutContext';
import { nest } from '@/components/layout/nest';
import { ResponsiveContextProvider } from '@/components/layout/ResponsiveContextProvider';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { ThemeProvider } from '@/components/look/ThemeProvider';
import { theme } from '@/components/look/theme';
import { HoldItemProvider } from '@/components/menus/HoldItemProvider';
import { AppModalProvider } from '@/components/modals/AppModalProvider';
import { AriaHiddenUnderPortal } from '@/components/modals/AriaHiddenUnderPortal';
import { ModalPresentationContextProvider } from '@/components/modals/ModalPresentationContextProvider';
import { lazy } from '@/components/navigation/lazy';
import { AudioController } from '@/components/playback/AudioController';
import { WiredSnackbar } from '@/components/snackbar/WiredSnackbar';
import { DiscoveryGlobalProvider } from '@/flows/discovery/contexts/DiscoveryGlobalContext';
import { ContinuousOnboardingPresenterProvider } from '@/flows/lessons/ContinuousOnboardingPresenterContext';
import { ContinuousOnboardingPresenterWithErrorBoundary } from '@/flows/lessons/WiredContinuousOnboardingPresenter';
import { WiredAutoDismissIntroVideo } from '@/flows/onboarding/introVideo/WiredAutoDismissIntroVideo';
import { ImageViewerContextProvider } from '@/flows/pdp/images/ImageViewerContext';
import { EnsureGuestUserCleared } from '@/flows/purchase/guest/EnsureGuestUserCleared';
import { GlobalShoppingContextProvider } from '@/flows/shop/GlobalShoppingContext';
import { ChatGlobalContextProvider } from '@/services/chat/ChatGlobalContextProvider';
import { OnLineStatusTracking } from '@/services/presence/OnLineStatusTracking';
import { RefreshUserTokenOnUserTypeChange } from '@/services/presence/RefreshUserTokenOnUserTypeChange';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { AppHooks } from './AppHooks';
import { AppRoot } from './AppRoot';
import { EnsureAppReady } from './launch/EnsureAppReady';
import { EnsureCloudOpen } from './launch/EnsureCloudOpen';
import { LaunchTrackFinish } from './launch/launchSpans';
import { launchBegin } from './launch/launchTracker';
import { WiredStatsigProvider } from './launch/WiredStatsigProvider';
import { Routes } from './routes/Routes';
import { RoutesContainer } from './routes/RoutesContainer';
import { WhileSignedIn } from './WhileSignedIn';

const WiredChatNotificationSummary = lazy(
  () => import('@/flows/community/chat/summary/ChatNotificationSummary'),
);

launchBegin({ preventSplashScreenAutoHide: true });

/** Background hooks that run from launch on, even while `EnsureAppReady` still holds back the screens. */
const Watchers = ({ children }: PropsWithChildren) => (
  <>
    <Suspense>
      <AppHooks />
      <OnLineStatusTracking />
      <RefreshUserTokenOnUserTypeChange />
    </Suspense>
    {children}
  </>
);

/** The layers above the screens, lowest first: menus, the portal host that screens render into, and the intro video. */
const Slots = ({ children }: PropsWithChildren) => (
  <PortalProvider>
    <AriaHiddenUnderPortal>
      <HoldItemProvider>{children}</HoldItemProvider>
    </AriaHiddenUnderPortal>
    <PortalHost name="portal" />
    <Suspense>
      <WiredAutoDismissIntroVideo />
    </Suspense>
  </PortalProvider>
);

const ActionSheet = ({ children }: PropsWithChildren) => (
  <ActionSheetProvider useNativeDriver={Platform.OS !== 'web'}>{children}</ActionSheetProvider>
);

/** The pages, and the app-wide overlays and handlers that need them. */
const Screens = () => (
  <>
    <Routes />
    <WiredSnackbar />
    <NotificationHandlers />
    <Suspense>
      <AdminLoginAlert />
    </Suspense>
    <Suspense>
      <WhileSignedIn>
        <WiredChatNotificationSummary />
      </WhileSignedIn>
    </Suspense>
    <LaunchTrackFinish />
    <SellerOnboardingInitializer />
    <ContinuousOnboardingPresenterWithErrorBoundary />
  </>
);

/** All providers that screens rely on, outermost first. */
const Root = memo(() =>
  nest(
    <AppRoot />,
    <AudioController />,
    <EnsureCloudOpen />,
    <ServiceFactoryProvider />,
    <AppContextProvider />,
    <ModalPresentationContextProvider />,
    <UserInterfaceIdiomProvider name="global" userInterfaceStyle="dark" />,
    <ResponsiveContextProvider />,
    <WiredStatsigProvider />,
    <ThemeProvider theme={theme} />,
    <DefaultButtonVariantProvider ButtonVariant={ButtonVariant} />,
    <Watchers />,
    <TouchEventBoundary />,
    <Suspense />,
    <EnsureAppReady />,
    <EnsureGuestUserCleared />,
    <SafeAreaProvider initialMetrics={initialWindowMetrics} />,
    <AppLayoutProvider />,
    <GlobalSearchContextProvider />,
    <GlobalShoppingContextProvider />,
    <ActionSheet />,
    <LoadingIndicatorProvider loadingIndicator={<DefaultLoadingIndicator />} />,
    <Slots />,
    <AppModalProvider />,
    <ImageViewerContextProvider />,
    <CommonAPIProvider />,
    <ChatGlobalContextProvider />,
    <SellerOnboardingContextProvider />,
    <DiscoveryGlobalProvider />,
    <ContinuousOnboardingPresenterProvider />,
    <RoutesContainer />,
    <Screens />,
  ),
);

/** `LaunchTrackFinish` hides the splash screen, which may still cover the error page. */
const Failure = (props: ErrorFallbackProps) => (
  <>
    <ErrorFallback {...props} />
    <LaunchTrackFinish />
  </>
);

export const App = withErrorBoundary(Root, { fallback: Failure });
