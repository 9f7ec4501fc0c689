/*
 * Fits the shared tab bar into the user's own page. Mobile layouts get the bar as it is; others
 * get it inside a full-width band with a hairline, then a centred column, then a box of at most
 * 750 units.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { TopTabBar } from '@/components/navigation/topTabs/TopTabBar';
import { kOwnPagePadding, kOwnPageWidth } from './OwnPageScroll';

/** On wide layouts the tabs don't spread over the whole width, but the line below them does. */
export const UserFrontTabBar = (bar: ComponentProps<typeof TopTabBar>) => {
  // Both hooks run before the early return, so their order is the same in either layout.
  const { rpx } = useResponsiveContext();
  if (useIsMobileLayout()) return <TopTabBar {...bar} />;
  // The same width and padding as in `OwnPageScroll`, so the tabs start where the content below
  // them does.
  const column = { maxWidth: rpx(kOwnPageWidth), paddingHorizontal: rpx(kOwnPagePadding) };
  return (
    <View style={styles.band}>
      <View style={[styles.column, column]}>
        <View style={{ maxWidth: rpx(750) }}>
          <TopTabBar {...bar} />
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: 'rgba(255, 255, 255, 0.2)',
  },
  column: { width: '100%' },
});
