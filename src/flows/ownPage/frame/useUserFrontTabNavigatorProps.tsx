import { useMemo } from 'react';
import { useSelectColor } from '@/appComponents/storeStats/useSelectColor';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { TopTabBarProps } from '@/components/navigation/topTabs/TopTabBarProps';
import { UserFrontTabBar } from './UserFrontTabBar';

/** As many tabs as a phone shows side by side. */
const TABS_IN_VIEW = 5;

/** The look of the tabs on buyers' and sellers' own pages. With `autoWidth` the bar scrolls if the tabs don't fit. */
export const useUserFrontTabNavigatorProps = ({ autoWidth }: { autoWidth: boolean }) => {
  const { rpx, dimens } = useResponsiveContext();
  const isMobile = useIsMobileLayout();
  const backgroundColor = useSelectColor({ dark: 'black', light: 'white' });
  const widthOnWide = rpx(115);
  const widthOnPhone = (dimens.width - 2 * rpx(10) - rpx(20)) / TABS_IN_VIEW;
  const minTabWidth = autoWidth ? (isMobile ? widthOnPhone : widthOnWide) : undefined;
  return useMemo(
    () => ({
      tabBar: (bar: TopTabBarProps) => <UserFrontTabBar {...bar} minTabWidth={minTabWidth} />,
      screenOptions: { sceneStyle: { backgroundColor } },
    }),
    [minTabWidth, backgroundColor],
  );
};
