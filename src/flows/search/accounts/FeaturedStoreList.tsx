import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { ActivityIndicator, FlatList, type StyleProp, type ViewStyle } from 'react-native';
import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import { useParentLayout } from '@/components/layout/useParentLayout';
import { kSimulateContentLoader } from '@/components/lists/kSimulateContentLoader';
import { ListFailure } from '@/components/lists/ListFailure';
import { useKeepScrollPosition } from '@/components/lists/useKeepScrollPosition';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { usePersistFn } from '@/services/async/usePersistFn';
import { retryOf } from '@/services/paging/retryOf';
import { useIsAnonymousUser } from '@/services/session/useIsAnonymousUser';
import { AccountSearchListHeader } from './AccountSearchListHeader';
import { FeaturedStoreCell } from './FeaturedStoreCell';
import { FeaturedStoresContentLoader } from './FeaturedStoresContentLoader';
import { useFeaturedStoreListLayout } from './useFeaturedStoreListLayout';
import { useFeaturedStores } from './useFeaturedStores';

export const FeaturedStoreList = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { rpx, safeAreaInsets } = useAppLayoutContext();
  const { width = 0 } = useParentLayout() ?? {};
  const grid = useFeaturedStoreListLayout(width);
  const { numberOfColumns, containerPadding, margin, cellWidth, cellHeight, cornerRadius } = grid;
  const featured = useFeaturedStores();
  const { data, isInitializing, isLoadingMore, hasMore, error, loadMore, reset } = featured;
  const isAnonymous = useIsAnonymousUser();

  // If loading has failed, try again when the user returns to the page.
  const recover = usePersistFn(() => {
    if (error && !data.length) void reset();
  });
  useFocusEffect(useCallback(() => recover(), [recover]));

  const stores = kSimulateContentLoader
    ? []
    : data.flatMap((document) => {
        const { userId, store } = document.data() ?? {};
        return userId ? [{ key: document.id, profile: { ...store?.profile, id: userId } }] : [];
      });
  const rowHeight = cellHeight + margin;
  const drawFooter = () => {
    if (isInitializing || kSimulateContentLoader) return <FeaturedStoresContentLoader width={width} />;
    if (error) return <ListFailure onRetry={retryOf(featured)} />;
    if (isLoadingMore) return <ActivityIndicator aria-label="Loading" />;
    if (stores.length && hasMore) return null;
    return (
      <Typography.Text align="center" mt={rpx(20)} size={rpx(12)} lineHeight={rpx(18)} color={Colors.Gray3}>
        {stores.length ? 'No more featured stores. ' : 'No featured stores right now'}
      </Typography.Text>
    );
  };
  return (
    <FlatList
      {...useKeepScrollPosition(numberOfColumns, rowHeight)}
      key={numberOfColumns}
      data={stores}
      numColumns={numberOfColumns}
      keyExtractor={({ key }) => key}
      renderItem={({ item }) => (
        <FeaturedStoreCell
          profile={item.profile}
          style={{
            width: cellWidth,
            height: cellHeight,
            marginRight: margin,
            marginBottom: margin,
            borderRadius: cornerRadius,
          }}
        />
      )}
      ListHeaderComponent={<AccountSearchListHeader showFollowingList={!isAnonymous} />}
      ListFooterComponent={drawFooter()}
      // After a failure the footer moves the end of the list, which would trigger this again and again.
      onEndReached={error ? undefined : loadMore}
      onEndReachedThreshold={0.25}
      keyboardShouldPersistTaps="handled"
      style={style}
      contentContainerStyle={{
        paddingHorizontal: containerPadding,
        paddingBottom: safeAreaInsets.bottom + rpx(10),
      }}
    />
  );
};
