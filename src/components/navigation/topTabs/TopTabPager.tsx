import { TabActions } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, ScrollView, StyleSheet, View } from 'react-native';
import { outOfSight } from '@/components/layout/outOfSight';
import { useParentLayout } from '@/components/layout/useParentLayout';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useStableRef } from '@/services/observables/useStableRef';
import { createTabScroll } from './createTabScroll';
import type { TopTabBarProps } from './TopTabBarProps';

const REST_TIME = 150;

/** The pages of the tabs side by side, to swipe through. A page is made when its tab is first shown. */
export const TopTabPager = ({ state, descriptors, navigation }: TopTabBarProps) => {
  const { width = 0, height } = useParentLayout() ?? {};
  const { index, routes } = state;
  const pager = useRef<ScrollView>(null);
  const scroll = useStableRef(createTabScroll);
  const [isMoving, setIsMoving] = useState(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);

  /** Keeps the pages of all tabs visible until the pager has stood still for a moment. */
  const keepInSight = usePersistFn(() => {
    setIsMoving(true);
    clearTimeout(rest.current);
    rest.current = setTimeout(() => setIsMoving(false), REST_TIME);
  });

  const focusedKey = routes[index]?.key ?? '';
  const [shownKeys, setShownKeys] = useState([focusedKey]);
  if (!shownKeys.includes(focusedKey)) setShownKeys([...shownKeys, focusedKey]);

  const scrollToTab = usePersistFn((animated: boolean) => {
    scroll.startScroll(index);
    pager.current?.scrollTo({ x: index * width, animated });
  });
  const swiped = useRef(index);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another width puts every page elsewhere
  useLayoutEffect(() => scrollToTab(false), [scrollToTab, width]);
  useLayoutEffect(() => {
    if (swiped.current !== index) {
      // Don't wait for the first scroll event: until then, the page of the previous tab would be blank.
      keepInSight();
      scrollToTab(true);
    }
    swiped.current = index;
  }, [keepInSight, scrollToTab, index]);

  const follow = ({ contentOffset: { x }, layoutMeasurement }: NativeScrollEvent) => {
    // On rotation a scroll is reported before the pages have their new width. A covered page reports 0 for everything.
    if (!width || Math.abs(layoutMeasurement.width - width) > 1) return;
    keepInSight();
    const tab = scroll.tabAt(x / width);
    const route = routes[tab];
    if (!route || tab === swiped.current) return;
    swiped.current = tab;
    navigation.dispatch({ ...TabActions.jumpTo(route.name, route.params), target: state.key });
  };
  return (
    <ScrollView
      ref={pager}
      horizontal
      pagingEnabled
      bounces={false}
      directionalLockEnabled
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => follow(nativeEvent)}
      // In the effect above the pages still have their old width, and Android can't scroll past it.
      onContentSizeChange={() => scrollToTab(false)}
      style={styles.pager}
    >
      {routes.map(({ key }, place) => {
        const isFocused = place === index;
        const page = descriptors[key];
        return (
          <View
            key={key}
            role="tabpanel"
            aria-hidden={!isFocused}
            style={[{ width, height }, !isFocused && !isMoving && outOfSight, page?.options.sceneStyle]}
          >
            {shownKeys.includes(key) && page?.render()}
          </View>
        );
      })}
    </ScrollView>
  );
};

const styles = StyleSheet.create({ pager: { flex: 1 } });
