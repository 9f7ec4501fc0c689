import { ActivityIndicator, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { AnyShow } from '@/domain/show/AnyShow';
import type { PaginationState } from '@/services/paging/PaginationState';

/** Shown below a grid: a spinner while more is to come, or an error with "Retry". */
export const ProfileShowGridFooter = ({ pagination }: { pagination: PaginationState<AnyShow> }) => {
  const { rpx } = useResponsiveContext();
  const { error, hasMore, isInitializing, isRefreshing, loadMore } = pagination;
  if (error)
    return (
      <View role="alert" style={{ padding: rpx(10) }}>
        <Typography.Text align="center" size={rpx(12)} lineHeight={rpx(18)} color={Colors.Red}>
          {'Oops! Something went wrong! '}
          <Typography.Text accessibilityRole="button" bold color={Colors.Lime} onPress={loadMore}>
            Retry
          </Typography.Text>
        </Typography.Text>
      </View>
    );
  if (isInitializing || isRefreshing || !hasMore) return null;
  return <ActivityIndicator aria-label="Loading" color={Colors.Lime} style={{ margin: rpx(10) }} />;
};
