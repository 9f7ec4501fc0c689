import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { errorMessage } from '@/services/errors/errorMessage';
import type { useFollowerList } from './useFollowerList';

export interface FollowerListFooterProps {
  followersPagination: Omit<ReturnType<typeof useFollowerList>, 'error'>;
  error?: unknown;
  noDataAlertText?: string;
  noMoreDataAlertText?: string;
}

/** The end of a list of followers: a spinner, an error with "Retry", or a note that there are no more. */
export const FollowerListFooter = ({
  followersPagination: { data, isInitializing, isLoadingMore, hasMore, loadMore },
  error,
  noDataAlertText = 'Don’t have data',
  noMoreDataAlertText = 'No more data.',
}: FollowerListFooterProps) => {
  const { rpx } = useResponsiveContext();
  if (error)
    return (
      <View style={[styles.failure, { margin: rpx(16) }]}>
        <Typography.Text role="alert" align="center" size={rpx(12)} lineHeight={rpx(18)} color={Colors.Red}>
          {`Oops! Something went wrong! \n${errorMessage(error)}`}
        </Typography.Text>
        <TouchableOpacity accessibilityRole="button" hitSlop={10} onPress={loadMore}>
          <Typography.Text size={rpx(12)} lineHeight={rpx(24)} color={Colors.Blue}>
            Retry
          </Typography.Text>
        </TouchableOpacity>
      </View>
    );
  if (isLoadingMore && !isInitializing)
    return <ActivityIndicator aria-label="Loading" style={{ margin: rpx(16) }} />;
  if (hasMore) return null;
  return (
    <Typography.Text align="center" margin={rpx(16)} size={rpx(12)} lineHeight={rpx(18)} color={Colors.Gray7}>
      {data.length ? noMoreDataAlertText : noDataAlertText}
    </Typography.Text>
  );
};

const styles = StyleSheet.create({ failure: { alignItems: 'center' } });
