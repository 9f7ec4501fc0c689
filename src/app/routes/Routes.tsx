import { type ComponentType, memo } from 'react';
import { isOnboardingPhaseInterruptible } from '@/appComponents/onboarding/isOnboardingPhaseInterruptible';
import { useOnboardingContext } from '@/appComponents/onboarding/useOnboardingContext';
import { backArrowAlone } from '@/components/header/backArrowAlone';
import { HeaderBackIcon } from '@/components/header/HeaderBackIcon';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { lazy } from '@/components/navigation/lazy';
import type { RootStackParamList, RouteName } from '@/components/navigation/routes';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import MainPageContent from '@/flows/main/MainPageContent';
import { pageMeta } from './pageMeta';
import { pages } from './pages';
import { reuseOpenPages } from './reuseOpenPages';
import { pagesWithoutSpinner, screenOptions } from './screenOptions';

/** Any route's page: `pages` has checked its properties against the route's parameters. */
type AnyPage = ComponentType<never>;
type LoadPage = () => Promise<{ default: ComponentType }>;

/**
 * `navigate` reuses an open page only if it has the same id. So an update of a second order doesn't replace that of the
 * first, and a link to a product doesn't replace another product's checkout.
 */
const getId: { [Name in RouteName]?: (page: { params: RootStackParamList[Name] }) => string } = {
  _orderStatusUpdatedNotification: ({ params }) => params.orderId,
  storeListingDetail: ({ params }) => `${params.storeId}/${params.listingId}`,
};

const toScreen = (name: RouteName, Page: AnyPage) => {
  const wrap = pagesWithoutSpinner.has(name) ? wrapNavigatorScreen : wrapLazyNavigatorScreen;
  return wrap(Page, screenOptions[name], { ...pageMeta[name], getId: getId[name] });
};
const screens = {
  // Home lies beneath nearly every other page, so it isn't loaded lazily.
  home: toScreen('home', MainPageContent),
  ...Object.fromEntries(
    Object.entries(pages).map(([name, load]) => [name, toScreen(name as RouteName, lazy(load as LoadPage))]),
  ),
};

/** If sign-in is required, the app starts with it until the user has signed in and entered the basic data. */
const useFirstPage = (): RouteName => {
  const { authenticationRequired, initialUserId, initialProgress } = useOnboardingContext();
  const isHalfDone = !!initialProgress && !isOnboardingPhaseInterruptible(initialProgress.phase.type);
  return authenticationRequired && (!initialUserId || isHalfDone) ? 'onboarding' : 'home';
};

const Stack = createStackNavigator<RootStackParamList>();

export const Routes = memo(() => {
  // Screen options depend on the layout, so render again when the window changes between narrow and wide.
  useIsMobileLayout();
  return (
    <Stack.Navigator
      initialRouteName={useFirstPage()}
      screenOptions={{
        ...backArrowAlone,
        headerBackImage: () => <HeaderBackIcon />,
        // By default, iPhones would show pages over a show as sheets, below the status bar. But the pages already
        // leave room for the status bar themselves.
        presentation: 'card',
      }}
      UNSTABLE_router={reuseOpenPages}
    >
      {spreadScreens(Stack.Screen, screens)}
    </Stack.Navigator>
  );
});
