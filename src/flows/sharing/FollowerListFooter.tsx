import { ActivityIndicator, TouchableOpacity, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { errorMessage } from '@/services/errors/errorMessage';
import type { PaginationState } from '@/services/paging/PaginationState';

type Followers = Pick<
  PaginationState<unknown>,
  'data' | 'error' | 'isInitializing' | 'isLoadingMore' | 'hasMore' | 'loadMore'
>;

/** Says how the list goes on. */
export const FollowerListFooter = ({ followers }: { followers: Followers }) => {
  const { rpx } = useResponsiveContext();
  const { data, error, isInitializing, isLoadingMore, hasMore, loadMore } = followers;
  if (error)
    return (
      <View>
        <Typography.Text role="alert" align="center" color={Colors.Red}>
          {`Oops! Something went wrong! \n${errorMessage(error)}`}
        </Typography.Text>
        <TouchableOpacity accessibilityRole="button" onPress={() => void loadMore()}>
          <Typography.Text align="center" color={Colors.Blue}>
            Retry
          </Typography.Text>
        </TouchableOpacity>
      </View>
    );
  if (isLoadingMore && !isInitializing) return <ActivityIndicator style={{ margin: rpx(8) }} />;
  if (hasMore) return null;
  return (
    <Typography.Text align="center" color={Colors.Gray3} mt={rpx(20)}>
      {data.length ? 'No more follower.' : 'no results'}
    </Typography.Text>
  );
};
