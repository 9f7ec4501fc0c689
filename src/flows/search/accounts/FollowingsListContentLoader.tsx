import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useContentLoaderColors } from '@/components/lists/useContentLoaderColors';
import { ShimmerDrawing } from '@/components/placeholders/ShimmerDrawing';
import { useFollowingUsersLayout } from './useFollowingUsersLayout';

interface FollowingsListContentLoaderProps {
  width: number;
  style?: StyleProp<ViewStyle>;
}

export const FollowingsListContentLoader = ({ width, style }: FollowingsListContentLoaderProps) => {
  const { rpx } = useResponsiveContext();
  const { contentWidth, avatarSize, margin, numberOfPlaceholders } = useFollowingUsersLayout(width);
  const circles = Array.from({ length: numberOfPlaceholders }, (_, index) => ({
    x: index * (avatarSize + margin),
    y: 0,
    width: avatarSize,
    height: avatarSize,
    radius: avatarSize / 2,
  }));
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={style}
      contentContainerStyle={{ paddingHorizontal: rpx(5) }}
    >
      <ShimmerDrawing
        key={width}
        width={contentWidth}
        height={avatarSize}
        shapes={circles}
        {...useContentLoaderColors()}
      />
    </ScrollView>
  );
};
