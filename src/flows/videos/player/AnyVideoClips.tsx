import { useIsFocused } from '@react-navigation/native';
import { Platform, RefreshControl, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isDesktopBrowser } from '@/components/layout/isDesktopBrowser';
import { useKeysAndWheel } from '@/components/playback/useKeysAndWheel';
import { useMuteState } from '@/components/playback/useMuteState';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { WiredAnyVideoContent } from '@/flows/videos/content/WiredAnyVideoContent';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useAnyVideoClipsContext } from './useAnyVideoClipsContext';
import { useAnyVideoClipsScrollBehavior } from './useAnyVideoClipsScrollBehavior';

interface AnyVideoClipsProps {
  videos: AnyVideo[];
  resizeMode?: 'cover' | 'contain';
  blurredBg?: boolean;
  isRefreshing?: boolean;
  onRefresh?: () => void;
  onEndReachedThreshold?: number;
  onEndReached?: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** How many pages on either side of the current one are rendered in advance. */
const READY_PAGES = Platform.OS === 'android' ? 1 : 2;
/**
 * On desktop `useKeysAndWheel` turns the pages instead of the list's own paging: with that, a short turn of the mouse
 * wheel would snap back to the same page, and Safari would skip several pages whenever the list changes.
 */
const isDesktop = isDesktopBrowser();
const REFRESH_COLOR = 'rgba(255, 255, 255, 0.5)';

/** The player's pages, with one video each, to swipe through vertically. */
export const AnyVideoClips = ({
  videos,
  resizeMode,
  blurredBg,
  isRefreshing = false,
  onRefresh,
  onEndReachedThreshold = 0.5,
  onEndReached,
  style,
}: AnyVideoClipsProps) => {
  const { listRef, pageSize, initialIndex, currentIndex$, nested, active = true } = useAnyVideoClipsContext();
  const [current] = useBehaviorSubject(currentIndex$);
  const [muted] = useMuteState();
  const focused = useIsFocused();
  const { top } = useSafeAreaInsets();
  const { currentIndexValue, onScroll } = useAnyVideoClipsScrollBehavior(videos.length);

  const { height } = pageSize;
  const area = useKeysAndWheel((by) => {
    if (videos[current + by])
      listRef.current?.scrollToOffset({ offset: (current + by) * height, animated: true });
  }, !nested);
  return (
    <View ref={area} style={[styles.pager, style]}>
      {height > 0 && (
        <Animated.FlatList
          ref={listRef}
          data={videos}
          keyExtractor={({ key }) => key}
          getItemLayout={(_, index) => ({ length: height, offset: height * index, index })}
          initialScrollIndex={initialIndex}
          initialNumToRender={1}
          windowSize={2 * READY_PAGES + 1}
          pagingEnabled={!isDesktop}
          scrollEnabled={!isDesktop}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={1}
          style={StyleSheet.absoluteFill}
          onScroll={onScroll}
          onEndReachedThreshold={onEndReachedThreshold}
          onEndReached={onEndReached}
          refreshControl={
            onRefresh && (
              <RefreshControl
                refreshing={isRefreshing}
                onRefresh={onRefresh}
                progressViewOffset={top / 4}
                title="Release to Refresh"
                tintColor={REFRESH_COLOR}
                titleColor={REFRESH_COLOR}
                progressBackgroundColor={REFRESH_COLOR}
                colors={[REFRESH_COLOR]}
              />
            )
          }
          renderItem={({ item, index }) => (
            <WiredAnyVideoContent
              video={item}
              index={index}
              currentIndexValue={currentIndexValue}
              show={Math.abs(index - current) <= READY_PAGES}
              play={index === current && active}
              active={index === current}
              focused={focused}
              muted={muted}
              resizeMode={resizeMode}
              blurredBg={blurredBg}
              style={pageSize}
            />
          )}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  pager: { flex: 1, backgroundColor: 'black' },
});
