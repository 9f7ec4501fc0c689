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

/** Pages on either side of the current one that are ready to play. */
const READY_PAGES = Platform.OS === 'android' ? 1 : 2;
/**
 * A wheel would leave a page that it has turned by less than half.
 * And Safari, where a list snaps to its pages, turns several when the list changes.
 */
const isDesktop = isDesktopBrowser();
const REFRESH_COLOR = 'rgba(255, 255, 255, 0.5)';

/** One video a page, to swipe through from top to bottom. */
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
