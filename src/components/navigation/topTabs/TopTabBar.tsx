import { TabActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { type LayoutRectangle, ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import type { TopTabBarProps } from './TopTabBarProps';

const SLIDE = { duration: 200 };
const dark = { active: Colors.Lime, inactive: 'rgba(255, 255, 255, 0.9)' };
const light = { active: Colors.Purple, inactive: 'rgba(0, 0, 0, 0.9)' };

type Place = Pick<LayoutRectangle, 'x' | 'width'>;

const Indicator = ({ place, color }: { place: Place; color: string }) => {
  const left = useSharedValue(place.x);
  const width = useSharedValue(place.width);
  useEffect(() => {
    left.value = withTiming(place.x, SLIDE);
    width.value = withTiming(place.width, SLIDE);
  }, [left, width, place]);
  const slide = useAnimatedStyle(() => ({ left: left.value, width: width.value }));
  return <Animated.View style={[styles.indicator, { backgroundColor: color }, slide]} />;
};

/** The tabs' labels side by side, the open one underlined. They share the width, or scroll with a `minTabWidth`. */
export const TopTabBar = ({
  state,
  descriptors,
  navigation,
  minTabWidth,
}: TopTabBarProps & { minTabWidth?: number }) => {
  const { rpx } = useResponsiveContext();
  const tint = useIsDarkMode() ? dark : light;
  const [places, setPlaces] = useState<Record<string, Place>>({});
  const { index, routes } = state;
  const focusedPlace = places[routes[index]?.key ?? ''];

  const press = (route: (typeof routes)[number], isFocused: boolean) => {
    const { defaultPrevented } = navigation.emit({
      type: 'tabPress',
      target: route.key,
      canPreventDefault: true,
    });
    if (!isFocused && !defaultPrevented)
      navigation.dispatch({ ...TabActions.jumpTo(route.name), target: state.key });
  };
  return (
    <ScrollView
      horizontal
      alwaysBounceHorizontal={minTabWidth !== undefined}
      showsHorizontalScrollIndicator={false}
      accessibilityRole="tablist"
      style={styles.bar}
      contentContainerStyle={styles.tabs}
    >
      {routes.map((route, i) => {
        const { title = route.name, tabBarLabel } = descriptors[route.key]?.options ?? {};
        const focused = i === index;
        return (
          <TouchableOpacity
            key={route.key}
            accessibilityRole="tab"
            aria-label={title}
            aria-selected={focused}
            onPress={() => press(route, focused)}
            onLayout={({ nativeEvent: { layout } }) =>
              setPlaces((known) => ({ ...known, [route.key]: layout }))
            }
            style={[
              styles.tab,
              { height: rpx(44) },
              minTabWidth === undefined ? styles.equal : { minWidth: minTabWidth, paddingHorizontal: rpx(8) },
            ]}
          >
            {typeof tabBarLabel === 'function' &&
              tabBarLabel({ focused, color: focused ? tint.active : tint.inactive })}
          </TouchableOpacity>
        );
      })}
      {focusedPlace && <Indicator place={focusedPlace} color={tint.active} />}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  bar: { flexGrow: 0 },
  tabs: { minWidth: '100%' },
  tab: { alignItems: 'center', justifyContent: 'center' },
  equal: { flex: 1 },
  indicator: { position: 'absolute', bottom: 0, height: 2 },
});
