import { ActivityIndicator, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import type { PaginationState } from '@/services/paging/PaginationState';

interface AnyVideoListFooterProps {
  pagination: PaginationState<AnyVideo>;
  horizontal?: boolean;
  tintColor: string;
}

export const AnyVideoListFooter = ({ pagination, horizontal, tintColor }: AnyVideoListFooterProps) => {
  const { rpx } = useResponsiveContext();
  const { error, isInitializing, isRefreshing, isLoadingMore, hasMore, loadMore } = pagination;
  if (error) {
    if (horizontal) return null;
    return (
      <View style={{ width: '100%', alignItems: 'center', padding: rpx(10) }}>
        <Typography.Text align="center" size={rpx(12)} lineHeight={rpx(18)} color={Colors.Red}>
          {'Oops! Something went wrong! '}
          <Typography.Text accessibilityRole="button" color={tintColor} onPress={loadMore}>
            Retry
          </Typography.Text>
        </Typography.Text>
      </View>
    );
  }
  if (isInitializing || isRefreshing || !hasMore || !isLoadingMore) return null;
  return (
    <ActivityIndicator
      aria-label="Loading"
      color={tintColor}
      style={{ alignSelf: 'center', margin: rpx(10) }}
    />
  );
};
