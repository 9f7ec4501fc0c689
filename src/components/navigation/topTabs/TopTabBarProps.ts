import type {
  Descriptor,
  NavigationHelpers,
  NavigationProp,
  ParamListBase,
  RouteProp,
  TabActionHelpers,
  TabNavigationState,
} from '@react-navigation/native';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface TopTabOptions {
  title?: string;
  tabBarLabel?: string | ((state: { focused: boolean; color: string }) => ReactNode);
  tabBarAccessibilityLabel?: string;
  tabBarTestID?: string;
  sceneStyle?: StyleProp<ViewStyle>;
}
export type TopTabEventMap = { tabPress: { data: undefined; canPreventDefault: true } };

export type TopTabNavigationProp<
  Tabs extends ParamListBase = ParamListBase,
  Name extends keyof Tabs = string,
> = NavigationProp<Tabs, Name, string | undefined, TabNavigationState<Tabs>, TopTabOptions, TopTabEventMap> &
  TabActionHelpers<Tabs>;

export interface TopTabBarProps {
  state: TabNavigationState<ParamListBase>;
  descriptors: Record<string, Descriptor<TopTabOptions, TopTabNavigationProp, RouteProp<ParamListBase>>>;
  navigation: NavigationHelpers<ParamListBase, TopTabEventMap> & TabActionHelpers<ParamListBase>;
}
