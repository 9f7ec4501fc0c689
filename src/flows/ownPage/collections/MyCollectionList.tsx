import { ActivityIndicator, FlatList, Platform, RefreshControl, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { CollectionItem } from './CollectionItem';
import { keyOfOrderItem } from './collectionEntries';
import { useListingCollections } from './useListingCollections';
import { useOpenCollected } from './useOpenCollected';

const CELL_WIDTH = 160;

export const collectionColumns = (width: number) => Math.min(6, Math.max(3, Math.floor(width / CELL_WIDTH)));

/** Everything that the user has ever bought, as pictures. */
export const MyCollectionList = () => {
  const { rpx, dimens } = useResponsiveContext();
  const { bottom } = useSafeAreaInsets();
  const { pagination, collections } = useListingCollections();
  const { isInitializing, isRefreshing, isLoadingMore, refresh, loadMore } = pagination;
  const open = useOpenCollected();
  const columns = collectionColumns(dimens.width);
  const isLoading = isInitializing || isRefreshing;
  const isWeb = Platform.OS === 'web';
  const spinner = <ActivityIndicator aria-label="Loading" color={Colors.Lime} style={{ margin: rpx(16) }} />;
  return (
    <FlatList
      key={columns}
      numColumns={columns}
      windowSize={3}
      data={collections}
      keyExtractor={keyOfOrderItem}
      renderItem={({ item }) => <CollectionItem listing={item} columnPerRow={columns} onPress={open} />}
      onEndReached={loadMore}
      refreshControl={
        isWeb ? undefined : (
          <RefreshControl refreshing={isLoading} onRefresh={refresh} tintColor={Colors.Lime} />
        )
      }
      ListEmptyComponent={
        isLoading ? (
          isWeb ? (
            spinner
          ) : null
        ) : (
          <Typography.Text align="center" opacity={0.5} margin={rpx(24)}>
            {"There's nothing here right now"}
          </Typography.Text>
        )
      }
      ListFooterComponent={isLoadingMore ? spinner : null}
      style={styles.grid}
      contentContainerStyle={{ padding: rpx(8), paddingBottom: rpx(16) + bottom }}
    />
  );
};

const styles = StyleSheet.create({ grid: { width: '100%', maxWidth: 800, alignSelf: 'center' } });
