import { TabActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import type { TopTabBarProps } from '@/components/navigation/topTabs/TopTabBarProps';
import { useSelectColor } from '@/flows/profiles/storeStats/useSelectColor';

const SLIDE = { duration: 200 };

/** The tabs' labels side by side, the open one underlined. */
export const ProfileTabBar = ({ state, descriptors, navigation }: TopTabBarProps) => {
  const { rpx } = useResponsiveContext();
  const { index, routes } = state;
  const activeTint = useSelectColor({ dark: Colors.Lime, light: Colors.Purple });
  const inactiveTint = useSelectColor({ dark: 'rgba(255, 255, 255, 0.9)', light: 'rgba(0, 0, 0, 0.9)' });
  const place = useSharedValue(index);
  useEffect(() => {
    place.value = withTiming(index, SLIDE);
  }, [place, index]);
  const share = 100 / routes.length;
  const indicator = useAnimatedStyle(() => ({ left: `${place.value * share}%` }), [share]);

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
    <View accessibilityRole="tablist" style={styles.bar}>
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
            style={[styles.tab, { height: rpx(44) }]}
          >
            {typeof tabBarLabel === 'function' &&
              tabBarLabel({ focused, color: focused ? activeTint : inactiveTint })}
          </TouchableOpacity>
        );
      })}
      <Animated.View
        style={[styles.indicator, { width: `${share}%`, backgroundColor: activeTint }, indicator]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  indicator: { position: 'absolute', bottom: 0, height: 2 },
});
