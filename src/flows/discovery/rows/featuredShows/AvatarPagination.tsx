import { ScrollView, useWindowDimensions } from 'react-native';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { isWeb } from '@/services/environment';
import { AvatarDot, RING } from './AvatarDot';
import { useFeaturedShowsMetrics } from './useFeaturedShowsMetrics';
import { useKeepActiveItemInWindowCenter } from './useKeepActiveItemInWindowCenter';

interface AvatarPaginationProps {
  shows: CurrentShow[];
  /** Index of the current card. */
  current: number;
  onPressAvatar: (index: number) => void;
}

/** One avatar for each card; the current card's avatar is large and centred. */
export const AvatarPagination = ({ shows, current, onPressAvatar }: AvatarPaginationProps) => {
  const { rpx } = useResponsiveContext();
  const isMobileLayout = useIsMobileLayout();
  const { activeAvatarSize, inactiveAvatarSize, avatarMargin } = useFeaturedShowsMetrics();
  const around = RING + 2 * avatarMargin;
  const paddingXSideWidth = (useWindowDimensions().width - activeAvatarSize) / 2;
  const [paddingTop, paddingBottom] = [rpx(8), rpx(18)];
  const { listRef, onFlatListScroll } = useKeepActiveItemInWindowCenter(current, {
    inactiveItemWidth: inactiveAvatarSize + around,
    paddingXSideWidth,
  });
  return (
    <ScrollView
      ref={listRef}
      horizontal
      onScroll={onFlatListScroll}
      scrollEventThrottle={100}
      showsHorizontalScrollIndicator={isWeb && !isMobileLayout}
      style={{ height: activeAvatarSize + around + paddingTop + paddingBottom }}
      contentContainerStyle={{
        alignItems: 'center',
        paddingHorizontal: paddingXSideWidth,
        paddingTop,
        paddingBottom,
      }}
    >
      {shows.map((show, index) => (
        <AvatarDot
          key={showInfo(show).identifier}
          show={show}
          activeSize={activeAvatarSize}
          inactiveSize={inactiveAvatarSize}
          isActive={index === current}
          onPress={() => onPressAvatar(index)}
          style={{ margin: avatarMargin }}
        />
      ))}
    </ScrollView>
  );
};
