import { useIsFocused } from '@react-navigation/native';
import { FlashList } from '@shopify/flash-list';
import { memo, useEffect, useState } from 'react';
import {
  ActivityIndicator,
  Platform,
  RefreshControl,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelectColor } from '@/appComponents/storeStats/useSelectColor';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { type AnyShow, isAnyShowAnyVideoClip, isAnyShowCase } from '@/domain/show/AnyShow';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { usePersistFn } from '@/services/async/usePersistFn';
import type { PaginationState } from '@/services/paging/PaginationState';
import { useVideoConfig } from '@/services/publicConfig/useVideoConfig';
import { ProfileShowGridFooter } from './ProfileShowGridFooter';
import { useProfileShowGridMetrics } from './useProfileShowGridMetrics';
import { WiredProfileAnyShowCell } from './WiredProfileAnyShowCell';

interface ProfileAnyShowGridProps {
  pagination: PaginationState<AnyShow>;
  /** Labels each tile with its kind. */
  showBadge?: boolean;
  style?: StyleProp<ViewStyle>;
}

const isWeb = Platform.OS === 'web';
const platformCover = Platform.OS === 'android' || Platform.OS === 'ios' ? Platform.OS : 'web';

const among = <Item,>(items: Item[], isPressed: (item: Item) => boolean) => ({
  items,
  index: Math.max(0, items.findIndex(isPressed)),
});

/** Shows and videos in three or four columns. From a pressed one, the user can swipe to the others of its kind. */
export const ProfileAnyShowGrid = memo(({ pagination, showBadge, style }: ProfileAnyShowGridProps) => {
  const { rpx } = useResponsiveContext();
  const { bottom } = useSafeAreaInsets();
  const { gridPadding, cellMargin, numberOfColumns, cellWidth, cellHeight } = useProfileShowGridMetrics();
  const { video_cover: cover = {} } = useVideoConfig();
  const playVideos = useIsFocused();
  const tint = useSelectColor({ dark: Colors.Lime, light: Colors.Purple });
  // A `FlashList` that mounts without a size never shows its rows.
  const [hasSize, setHasSize] = useState(false);

  const { data, error, isInitializing, isRefreshing, isLoadingMore, hasMore, loadMore, refresh } = pagination;
  const isLoading = isInitializing || isRefreshing;
  // All items of a page may be filtered out, and a user can't scroll an empty list to load the next page.
  const mustGoOn = hasMore && !data.length && !isLoading && !isLoadingMore && !error;
  useEffect(() => {
    if (mustGoOn) void loadMore();
  }, [mustGoOn, loadMore]);
  const provideShows = usePersistFn((pressed: CurrentShow) => {
    const { identifier } = showInfo(pressed);
    const shows = data.filter(isAnyShowCase).map(({ show }): CurrentShow => show);
    return among(shows, (show) => showInfo(show).identifier === identifier);
  });
  const provideVideos = usePersistFn((pressed: AnyVideo) => {
    const videos = data.filter(isAnyShowAnyVideoClip).map(({ video }): AnyVideo => video);
    return among(videos, ({ id }) => id === pressed.id);
  });

  const box: ViewStyle = {
    width: cellWidth + cellMargin.left + cellMargin.right,
    height: cellHeight + cellMargin.top + cellMargin.bottom,
    paddingTop: cellMargin.top,
    paddingRight: cellMargin.right,
    paddingBottom: cellMargin.bottom,
    paddingLeft: cellMargin.left,
  };
  return (
    <View
      style={[styles.grid, style]}
      onLayout={
        hasSize
          ? undefined
          : ({ nativeEvent: { layout } }) => setHasSize(layout.width > 0 && layout.height > 0)
      }
    >
      {hasSize && (
        <FlashList
          numColumns={numberOfColumns}
          data={data}
          keyExtractor={({ id }) => id}
          extraData={playVideos}
          renderItem={({ item }) => (
            <View style={box}>
              <WiredProfileAnyShowCell
                show={item}
                showBadge={showBadge}
                playVideos={playVideos}
                coverType={cover[platformCover]}
                imageCoverType={cover.image_cover_type}
                withImageCoverBg={cover.with_image_cover_bg}
                onProvideShows={provideShows}
                onProvideAnyVideoClips={provideVideos}
              />
            </View>
          )}
          // After an error, only "Retry" loads more.
          onEndReached={error ? undefined : loadMore}
          refreshControl={
            isWeb ? undefined : (
              <RefreshControl refreshing={isLoading} onRefresh={refresh} tintColor={tint} colors={[tint]} />
            )
          }
          ListEmptyComponent={
            isLoading || error || hasMore ? null : (
              <Typography.Text align="center" opacity={0.5} mt={rpx(60)}>
                There is nothing here yet.
              </Typography.Text>
            )
          }
          ListFooterComponent={<ProfileShowGridFooter pagination={pagination} />}
          showsVerticalScrollIndicator={isWeb}
          contentContainerStyle={{
            paddingTop: gridPadding.top,
            paddingBottom: gridPadding.bottom + 2 * bottom,
          }}
        />
      )}
      {isWeb && isLoading && (
        <ActivityIndicator
          aria-label="Loading"
          color={Colors.Purple}
          style={[styles.loading, { top: rpx(10) }]}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  grid: { flex: 1 },
  // On top of the tiles, so that these don't move.
  loading: { position: 'absolute', alignSelf: 'center' },
});
