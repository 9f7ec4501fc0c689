import {
  ActivityIndicator,
  FlatList,
  Platform,
  RefreshControl,
  StyleSheet,
  useWindowDimensions,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SignedInOnly } from '@/appComponents/login/SignedInOnly';
import { Center } from '@/components/layout/Center';
import { useAdaptiveContainerWidth } from '@/components/layout/useAdaptiveContainerWidth';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { EmptyPlaceholder } from '@/components/lists/EmptyPlaceholder';
import { ListFailure } from '@/components/lists/ListFailure';
import { useKeepScrollPosition } from '@/components/lists/useKeepScrollPosition';
import { Colors } from '@/components/look/Colors';
import { retryOf } from '@/services/paging/retryOf';
import { CollectionItem } from './CollectionItem';
import { keyOfOrderItem } from './collectionEntries';
import { useListingCollections } from './useListingCollections';
import { useOpenCollected } from './useOpenCollected';

const CELL_WIDTH = 160;
const GRID_WIDTH = 800;

export const collectionColumns = (width: number) => Math.min(6, Math.max(3, Math.floor(width / CELL_WIDTH)));

const Collection = () => {
  const { rpx, dimens } = useResponsiveContext();
  const { bottom } = useSafeAreaInsets();
  const { pagination, collections } = useListingCollections();
  const { isInitializing, isRefreshing, isLoadingMore, data, error, refresh, loadMore } = pagination;
  const open = useOpenCollected();
  const columns = collectionColumns(dimens.width);
  const gridWidth = Math.min(useAdaptiveContainerWidth(), GRID_WIDTH);
  const { fontScale } = useWindowDimensions();
  // A row is an image with two lines for its name, which grow with the system's font size.
  const rowHeight = (gridWidth - 2 * rpx(8)) / columns + rpx(4) + rpx(32) * fontScale;
  const isLoading = isInitializing || isRefreshing;
  const isWeb = Platform.OS === 'web';
  const showsSpinner = isLoadingMore || (isWeb && isLoading && !collections.length);
  return (
    <FlatList
      {...useKeepScrollPosition(columns, rowHeight)}
      key={columns}
      numColumns={columns}
      windowSize={3}
      data={collections}
      keyExtractor={keyOfOrderItem}
      renderItem={({ item }) => (
        <CollectionItem listing={item} columnPerRow={columns} height={rowHeight} onPress={open} />
      )}
      ListEmptyComponent={isLoading || error || data.length ? null : <EmptyPlaceholder />}
      // The error footer moves the end of the list, which would call `loadMore` again and again.
      onEndReached={error ? undefined : loadMore}
      refreshControl={
        isWeb ? undefined : (
          <RefreshControl refreshing={isLoading} onRefresh={refresh} tintColor={Colors.Lime} />
        )
      }
      ListFooterComponent={
        error ? (
          <ListFailure onRetry={retryOf(pagination)} />
        ) : (
          <Center style={{ height: rpx(52) }}>
            {showsSpinner && <ActivityIndicator aria-label="Loading" color={Colors.Lime} />}
          </Center>
        )
      }
      style={styles.grid}
      contentContainerStyle={{ padding: rpx(8), paddingBottom: rpx(16) + bottom }}
    />
  );
};

/** Everything that the user has ever bought, as pictures. */
export const MyCollectionList = () => <SignedInOnly>{() => <Collection />}</SignedInOnly>;

const styles = StyleSheet.create({ grid: { width: '100%', maxWidth: GRID_WIDTH, alignSelf: 'center' } });
