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
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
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

const TopTabNavigator = ({ tabBar, ...options }: TopTabNavigatorProps) => {
  const { render, ...tabs } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    TopTabOptions,
    TopTabEventMap
  >(TabRouter, options);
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
