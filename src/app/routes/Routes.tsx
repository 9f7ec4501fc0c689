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
 * `navigate` opens such a page for each id: news of a second order leaves those of the first where they are, and a link
 * to a product the checkout of another.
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
  // Home lies beneath every other page, so it comes with the app.
  home: toScreen('home', MainPageContent),
  ...Object.fromEntries(
    Object.entries(pages).map(([name, load]) => [name, toScreen(name as RouteName, lazy(load as LoadPage))]),
  ),
};

/** Where sign-in is required, nobody gets past it, or past a sign-up that was left half done. */
const useFirstPage = (): RouteName => {
  const { authenticationRequired, initialUserId, initialProgress } = useOnboardingContext();
  const isHalfDone = !!initialProgress && !isOnboardingPhaseInterruptible(initialProgress.phase.type);
  return authenticationRequired && (!initialUserId || isHalfDone) ? 'onboarding' : 'home';
};

const Stack = createStackNavigator<RootStackParamList>();

export const Routes = memo(() => {
  // Pages stand differently on wide layouts: the stack asks them anew when the window crosses over.
  useIsMobileLayout();
  return (
    <Stack.Navigator
      initialRouteName={useFirstPage()}
      screenOptions={{
        ...backArrowAlone,
        headerBackImage: () => <HeaderBackIcon />,
        // Else iPhones draw every page over a show as a sheet, below the status bar: the pages make room for it themselves.
        presentation: 'card',
      }}
      UNSTABLE_router={reuseOpenPages}
    >
      {spreadScreens(Stack.Screen, screens)}
    </Stack.Navigator>
  );
});
