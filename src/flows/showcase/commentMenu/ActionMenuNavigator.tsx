import { DefaultTheme, type NavigationContainerRefWithCurrent } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { memo } from 'react';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { PagesWithin } from '@/components/navigation/PagesWithin';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { SendBadgeScreen } from '@/flows/showcase/sendBadge/SendBadgeScreen';
import type { ActionMenuParamList, MainActionMenuParams } from './ActionMenuParamList';
import { MainActionMenuScreen } from './MainActionMenuScreen';
import { UserActionsScreen } from './moderation/UserActionsScreen';

const Stack = createStackNavigator<ActionMenuParamList>();

const screens = {
  _main: wrapNavigatorScreen(MainActionMenuScreen, { cardStyle: { backgroundColor: 'transparent' } }),
  _sendBadge: wrapNavigatorScreen(SendBadgeScreen),
  _userActions: wrapNavigatorScreen(UserActionsScreen),
};
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'transparent' } };
const screenOptions: StackNavigationOptions = {
  presentation: 'transparentModal',
  headerShown: false,
  animation: 'none',
  cardOverlayEnabled: false,
  detachPreviousScreen: true,
  cardStyle: { backgroundColor: '#000' },
};

interface ActionMenuNavigatorProps {
  ref: NavigationContainerRefWithCurrent<ActionMenuParamList>;
  params: MainActionMenuParams;
  onCanGoBackChange: (canGoBack: boolean) => void;
}

export const ActionMenuNavigator = memo(({ ref, params, onCanGoBackChange }: ActionMenuNavigatorProps) => (
  <PagesWithin ref={ref} theme={theme} onStateChange={() => onCanGoBackChange(ref.canGoBack())}>
    <Stack.Navigator initialRouteName="_main" screenOptions={screenOptions}>
      {spreadScreens(Stack.Screen, screens, '_main', params)}
    </Stack.Navigator>
  </PagesWithin>
));
