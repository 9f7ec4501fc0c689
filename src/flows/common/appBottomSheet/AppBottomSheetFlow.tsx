import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { backArrowAlone } from '@/components/header/backArrowAlone';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { FontFamily } from '@/components/look/FontFamily';
import type { AppBottomSheetParams } from '@/components/navigation/AppBottomSheetParams';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { lazy } from '@/components/navigation/lazy';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { AdaptiveSheet } from '@/components/sheets/AdaptiveSheet';
import { type LoadPage, sheetPages, sheetPagesWithoutSpinner } from './sheetPages';

const toScreen = (name: string, load: LoadPage) => {
  const wrap = sheetPagesWithoutSpinner.has(name) ? wrapNavigatorScreen : wrapLazyNavigatorScreen;
  return wrap(lazy(load as () => Promise<{ default: ComponentType }>), { headerShown: false });
};
const screens = Object.fromEntries(
  Object.entries(sheetPages).map(([name, load]) => [name, toScreen(name, load)]),
);

const Stack = createStackNavigator();

/** One small task: in a bottom sheet on phone layouts, in a card on wide ones. Its further pages open inside, too. */
const AppBottomSheetFlow = ({
  initialScreen,
  initialParams,
  dismissible = true,
  userInterfaceStyle = 'light',
  snapPoints,
  initialSnapToIndex,
  modalWrapperProps,
  cardStyle,
}: AppBottomSheetParams) => {
  const isMobile = useIsMobileLayout();
  const backgroundColor =
    (!isMobile && modalWrapperProps?.backgroundColor) || (userInterfaceStyle === 'dark' ? '#000' : '#ffffff');
  const screenOptions: StackNavigationOptions = {
    ...backArrowAlone,
    headerTitleAlign: 'center',
    headerTitleStyle: styles.title,
    headerStyle: styles.header,
    cardStyle: [{ backgroundColor }, cardStyle],
  };
  return (
    <AdaptiveSheet
      dismissible={dismissible}
      userInterfaceStyle={userInterfaceStyle}
      snapPoints={snapPoints}
      initialSnapToIndex={initialSnapToIndex}
      wide={modalWrapperProps}
    >
      <LayoutMeasurer>
        <Stack.Navigator initialRouteName={initialScreen} screenOptions={screenOptions}>
          {spreadScreens(Stack.Screen, screens, initialScreen, initialParams)}
        </Stack.Navigator>
      </LayoutMeasurer>
    </AdaptiveSheet>
  );
};
export default AppBottomSheetFlow;

const styles = StyleSheet.create({
  title: { fontSize: 14, fontFamily: FontFamily.SemiBold },
  header: { height: 44, elevation: 0, borderBottomWidth: 0 },
});
