import { ActivityIndicator, FlatList, RefreshControl, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PostLink } from '@/api/models/postLinks';
import { useCreateRovanta } from '@/appComponents/rovanta/useCreateRovanta';
import { PlusIcon } from '@/components/icons/PlusIcon';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ListFailure } from '@/components/lists/ListFailure';
import { useKeepScrollPosition } from '@/components/lists/useKeepScrollPosition';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useTabPageViewTracking } from '@/services/analytics/useTabPageViewTracking';
import { isWeb } from '@/services/environment';
import { PostLinkCell } from './PostLinkCell';
import { useRovantaList } from './useRovantaList';
import { useRovantaListLayout } from './useRovantaListLayout';

type Tile = 'create' | 'loading' | PostLink;

/** The seller's auto-reply rules, after a tile to create a new one. */
const RovantasTabContent = () => {
  const { rpx } = useResponsiveContext();
  const { bottom } = useSafeAreaInsets();
  const { containerWidth, containerPadding, numColumns, cellWidth, cellHeight, cellMargin, cornerRadius } =
    useRovantaListLayout();
  const { postLinks = [], loading, isRefreshing = false, error, refresh, ...actions } = useRovantaList();
  const createRovanta = useCreateRovanta();
  useTabPageViewTracking((events) => events.storefrontRovantaTabViewed());

  const cell = { width: cellWidth, height: cellHeight, margin: cellMargin, borderRadius: cornerRadius };
  const renderTile = (tile: Tile) => {
    if (tile === 'create')
      return (
        <Center.Touchable accessibilityRole="button" onPress={createRovanta} style={[cell, styles.box]}>
          <PlusIcon size={rpx(32)} fill={Colors.Lime} />
          <Typography.Text semiBold color={Colors.Lime} mt={rpx(12)}>
            Create Rovanta
          </Typography.Text>
        </Center.Touchable>
      );
    if (tile === 'loading')
      return (
        <Center style={[cell, styles.box]}>
          <ActivityIndicator aria-label="Loading" color={Colors.Lime} />
        </Center>
      );
    return <PostLinkCell postLink={tile} {...actions} style={cell} />;
  };
  return (
    <FlatList<Tile>
      {...useKeepScrollPosition(numColumns, cellHeight + 2 * cellMargin)}
      // `FlatList` can't change `numColumns`, so a new `key` remounts it.
      key={numColumns}
      numColumns={numColumns}
      data={loading && !postLinks.length ? ['create', 'loading'] : ['create', ...postLinks]}
      keyExtractor={(tile) => (typeof tile === 'string' ? tile : `rule-${tile.id}`)}
      renderItem={({ item }) => renderTile(item)}
      ListFooterComponent={error && !postLinks.length ? <ListFailure onRetry={refresh} /> : null}
      refreshControl={
        isWeb ? undefined : (
          <RefreshControl
            refreshing={isRefreshing}
            onRefresh={refresh}
            title="Release to Refresh"
            titleColor={Colors.Lime}
            tintColor={Colors.Lime}
          />
        )
      }
      contentContainerStyle={[
        styles.grid,
        { maxWidth: containerWidth, padding: containerPadding, paddingBottom: containerPadding + bottom },
      ]}
    />
  );
};
export default RovantasTabContent;

const styles = StyleSheet.create({
  grid: { width: '100%', alignSelf: 'center' },
  box: { backgroundColor: Colors.Gray1 },
});
