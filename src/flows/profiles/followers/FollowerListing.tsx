import { ActivityIndicator, FlatList, StyleSheet, TouchableOpacity, View } from 'react-native';
import type { BehaviorSubject } from 'rxjs';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { SearchBar } from '@/components/search/SearchBar';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { errorMessage } from '@/services/errors/errorMessage';
import { UserCell } from './UserCell';
import type { useFollowerList } from './useFollowerList';

interface FollowerListingProps {
  searchText: BehaviorSubject<string>;
  followersPagination: Omit<ReturnType<typeof useFollowerList>, 'error'>;
  error?: unknown;
  noDataAlertText?: string;
  noMoreDataAlertText?: string;
}

const Separator = () => <View style={styles.separator} />;

const Footer = ({
  followersPagination: { data, isInitializing, isLoadingMore, hasMore, loadMore },
  error,
  noDataAlertText = 'Don’t have data',
  noMoreDataAlertText = 'No more data.',
}: Omit<FollowerListingProps, 'searchText'>) => {
  const { rpx } = useResponsiveContext();
  if (error)
    return (
      <View style={[styles.centred, { margin: rpx(16) }]}>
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

/** People to search through, to visit and to follow. */
export const FollowerListing = ({ searchText, ...list }: FollowerListingProps) => {
  const { rpx } = useResponsiveContext();
  const { data, isInitializing, loadMore } = list.followersPagination;
  return (
    <View style={styles.page}>
      <SearchBar text={searchText} hideIcon style={{ margin: rpx(16), marginTop: rpx(8) }} />
      <FlatList
        data={data}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <UserCell user={item} />}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={
          isInitializing ? <ActivityIndicator aria-label="Loading" style={{ margin: rpx(16) }} /> : null
        }
        ListFooterComponent={<Footer {...list} />}
        onEndReached={data.length ? loadMore : undefined}
        onEndReachedThreshold={0.3}
        keyboardShouldPersistTaps="handled"
        renderScrollComponent={(props) => <PanelScrollView {...props} />}
        style={styles.page}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  centred: { alignItems: 'center' },
  separator: { height: StyleSheet.hairlineWidth, backgroundColor: Colors.Gray4 },
});
