import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type NavigatorTypeBagBase,
  type ParamListBase,
  type StaticConfig,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  type TypedNavigator,
  useNavigationBuilder,
} from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { usePersistFn } from '@/services/async/usePersistFn';
import type { TopTabBarProps, TopTabEventMap, TopTabNavigationProp, TopTabOptions } from './TopTabBarProps';
import { TopTabPager } from './TopTabPager';

type TopTabNavigatorProps = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  TabNavigationState<ParamListBase>,
  TopTabOptions,
  TopTabEventMap,
  TopTabNavigationProp
> &
  TabRouterOptions & { tabBar: (bar: TopTabBarProps) => ReactNode };

/**
 * React Navigation stores a nested navigator's state in the parent's state only with the first change, if the page opened
 * without a spinner. Until then, a navigator that mounts anew, for example for another user, would open its first tab.
 */
const useStoredState = ({ navigation, state }: Pick<TopTabBarProps, 'navigation' | 'state'>) => {
  const store = usePersistFn(() => {
    const siblings = navigation.getParent()?.getState()?.routes;
    if (siblings?.every((route) => route.state?.key !== state.key)) navigation.reset(state);
  });
  useEffect(store, [store]);
};

const TopTabNavigator = ({ tabBar, ...options }: TopTabNavigatorProps) => {
  const { render, ...tabs } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    TopTabOptions,
    TopTabEventMap
  >(TabRouter, options);
  useStoredState(tabs);
  return render(
    <View style={styles.page}>
      {tabBar(tabs)}
      <LayoutMeasurer>
        <TopTabPager {...tabs} />
      </LayoutMeasurer>
    </View>,
  );
};

interface TopTabTypeBag<Tabs extends ParamListBase> extends NavigatorTypeBagBase {
  ParamList: Tabs;
  NavigatorID: string | undefined;
  State: TabNavigationState<Tabs>;
  ScreenOptions: TopTabOptions;
  EventMap: TopTabEventMap;
  NavigationList: { [Name in keyof Tabs]: TopTabNavigationProp<Tabs, Name> };
  Navigator: typeof TopTabNavigator;
}

/** Tabs inside a page, to press or to swipe through. The page draws the bar above them. */
export const createTopTabNavigator = <Tabs extends ParamListBase>(): TypedNavigator<
  TopTabTypeBag<Tabs>,
  StaticConfig<TopTabTypeBag<Tabs>>
> => createNavigatorFactory(TopTabNavigator)();

const styles = StyleSheet.create({ page: { flex: 1 } });
