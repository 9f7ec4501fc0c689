import {
  type NavigationAction,
  type NavigationContainerRefWithCurrent,
  StackActions,
} from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { memo, type PropsWithChildren, type RefObject, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTrackNavigator } from '@/appComponents/analytics/useTrackNavigator';
import { isResult } from '@/appComponents/showSheet/afterPaying';
import type { ShowCaseActionParamList } from '@/appComponents/showSheet/ShowCaseActionParamList';
import { ShowCaseBackButton } from '@/appComponents/showSheet/ShowCaseBackButton';
import type { SheetScreens } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { usePageFocus } from '@/components/focus/usePageFocus';
import { MultilineHeaderTitle } from '@/components/header/MultilineHeaderTitle';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { useIsWideDesktopLayout } from '@/components/layout/useIsWideDesktopLayout';
import { FontFamily } from '@/components/look/FontFamily';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { PagesWithin } from '@/components/navigation/PagesWithin';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { useOnBack } from '@/components/navigation/useOnBack';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { isWeb } from '@/services/environment';
import { ShowCaseActionScreens } from './ShowCaseActionScreens';
import { screensOf } from './screensOf';
import { sheetRouter } from './sheetRouter';

interface ShowCaseNavigatorProps {
  initialScreen: keyof ShowCaseActionParamList;
  initialParams?: object;
  /** Whether the next screen opens on the user's request, and not by itself. */
  isOpenedByUser: RefObject<boolean>;
  /** Called when the user goes back from the first screen. */
  onDismiss: () => void;
  onScreensChange?: (screens: SheetScreens) => void;
  ref: NavigationContainerRefWithCurrent<ShowCaseActionParamList>;
}

const Stack = createStackNavigator<ShowCaseActionParamList>();

/** In ms. Back pressed this soon after a result has appeared was meant for the page before it. */
const RESULT_GRACE = 800;

interface SheetPageProps extends Pick<ShowCaseNavigatorProps, 'isOpenedByUser'> {
  name: keyof ShowCaseActionParamList;
  resultCameAt: RefObject<number>;
}
const SheetPage = ({ isOpenedByUser, name, resultCameAt, children }: PropsWithChildren<SheetPageProps>) => {
  useEffect(() => {
    if (isResult(name)) resultCameAt.current = Date.now();
  }, [name, resultCameAt]);
  return (
    <View ref={usePageFocus(isOpenedByUser)} style={styles.page}>
      {children}
    </View>
  );
};

/** The sheet's own navigator, separate from the app's, so that the show stays open behind it. */
export const ShowCaseNavigator = memo(
  ({
    initialScreen,
    initialParams,
    isOpenedByUser,
    onDismiss,
    onScreensChange,
    ref,
  }: ShowCaseNavigatorProps) => {
    const root = useRootNavigation();
    const { onReady, onStateChange: track } = useTrackNavigator('showcase/', ref);
    const onStateChange = () => {
      track();
      onScreensChange?.(screensOf(ref));
    };

    const resultCameAt = useRef(0);
    const isBesideShow = useIsWideDesktopLayout() && isWeb;
    useOnBack(() => {
      // Ignore this press: the user hasn't read the result yet, and would see it again only at the next purchase.
      if (isResult(ref.current?.getCurrentRoute()?.name) && Date.now() - resultCameAt.current < RESULT_GRACE)
        return;
      // In wide windows the panel covers nothing. With only its first screen and auctions in it, Back leaves the show.
      const [first, ...further] = screensOf(ref);
      const hasOnlyOpened = first === initialScreen && further.every((screen) => screen === '_auctionBiding');
      if (isBesideShow && hasOnlyOpened) return false;
      ref.current?.dispatch(StackActions.pop());
    });

    const onUnhandledAction = ({ type, payload }: NavigationAction) => {
      if (type === 'POP') onDismiss();
      // A page that the sheet doesn't have belongs to the app's navigator.
      else if (payload && 'name' in payload) root.dispatch({ type, payload });
    };
    return (
      <LayoutMeasurer>
        <PagesWithin {...{ ref, onReady, onStateChange, onUnhandledAction }}>
          <Stack.Navigator
            initialRouteName={initialScreen}
            UNSTABLE_router={sheetRouter}
            screenOptions={screenOptions}
            screenLayout={({ route: { name }, children }) => (
              <SheetPage {...{ isOpenedByUser, name, resultCameAt }}>{children}</SheetPage>
            )}
          >
            {spreadScreens(Stack.Screen, ShowCaseActionScreens, initialScreen, initialParams)}
          </Stack.Navigator>
        </PagesWithin>
      </LayoutMeasurer>
    );
  },
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { height: 44, elevation: 0, borderBottomWidth: 0 },
  title: {
    fontSize: 14,
    fontFamily: FontFamily.SemiBold,
    lineHeight: 18,
    textAlign: 'center',
    textAlignVertical: 'center',
  },
  card: { backgroundColor: 'white', overflow: 'visible' },
});

const screenOptions: StackNavigationOptions = {
  animation: 'slide_from_right',
  detachPreviousScreen: false,
  // In browsers it would take the focus from a comment being written, so `usePageFocus` moves the focus instead.
  keyboardHandlingEnabled: !isWeb,
  headerStyle: styles.header,
  headerShadowVisible: false,
  headerTitle: MultilineHeaderTitle,
  headerTitleAlign: 'center',
  headerTitleStyle: styles.title,
  headerBackTitle: '',
  headerLeft: () => <ShowCaseBackButton />,
  cardStyle: styles.card,
};
