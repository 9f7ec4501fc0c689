import { ImpactFeedbackStyle } from 'expo-haptics';
import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { haveIntroVideoPlayed$ } from '@/appComponents/onboarding/haveIntroVideoPlayed$';
import { isMobileBrowser } from '@/components/layout/isMobileBrowser';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useTabletOrientation } from '@/components/layout/useTabletOrientation';
import { useOnPageReturn } from '@/components/navigation/useOnPageReturn';
import { SafeHaptics } from '@/components/switches/SafeHaptics';
import { AnyVideoClips } from '@/flows/videos/player/AnyVideoClips';
import { AnyVideoClipsProviderUnmemo } from '@/flows/videos/player/AnyVideoClipsProviderUnmemo';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useIsAnonymousUser } from '@/services/session/useIsAnonymousUser';
import { CategoriesPresenter } from './CategoriesPresenter';
import { EmptyFeeds } from './EmptyFeeds';
import { FeedSideColumn } from './FeedSideColumn';
import { SearchPill } from './SearchPill';
import { useVideoFeeds } from './useVideoFeeds';

const Content = () => {
  const { rpx } = useResponsiveContext();
  const { bottom } = useSafeAreaInsets();
  const isMobileLayout = useIsMobileLayout();
  const isWideWeb = !isMobileLayout && Platform.OS === 'web' && !isMobileBrowser();
  const userId = useCurrentUserId();
  const [hasIntroPlayed] = useBehaviorSubject(haveIntroVideoPlayed$);
  const feeds = useVideoFeeds();
  const { pagination, currentIndex$, indexUpdated$, onPrev, onNext } = feeds;
  const isLoading = pagination.isInitializing || pagination.isRefreshing;
  const refresh = usePersistFn(() => {
    SafeHaptics.impact(ImpactFeedbackStyle.Medium);
    void pagination.refresh();
  });
  const hasFailed = !!pagination.error && pagination.data.length === 0;
  useOnPageReturn(() => hasFailed && pagination.refresh());

  const side = rpx(68);
  const frame = isMobileLayout
    ? undefined
    : {
        borderRadius: rpx(16),
        marginRight: isWideWeb ? side : rpx(15),
        marginBottom: Math.max(rpx(15), bottom),
      };
  return (
    <UserInterfaceIdiomProvider key={feeds.feedsKey} name="video-feeds" userInterfaceStyle="dark">
      <View style={styles.page}>
        {pagination.data.length === 0 ? (
          <EmptyFeeds loading={isLoading} error={pagination.error} onRetry={refresh} />
        ) : (
          <LayoutMeasurer style={[styles.video, frame]}>
            <AnyVideoClipsProviderUnmemo
              key={feeds.listKey}
              nested
              editable={false}
              // Wait for the intro video to end. Signed-in users don't get one.
              active={hasIntroPlayed === true || userId !== undefined}
              currentIndex$={currentIndex$}
              indexUpdated$={indexUpdated$}
            >
              <AnyVideoClips
                blurredBg
                videos={pagination.data}
                isRefreshing={pagination.isRefreshing}
                onRefresh={refresh}
                onEndReached={pagination.loadMore}
              />
            </AnyVideoClipsProviderUnmemo>
          </LayoutMeasurer>
        )}
        {isWideWeb && (
          <FeedSideColumn
            width={side}
            isLoading={isLoading}
            onRefresh={refresh}
            onPrev={onPrev}
            onNext={onNext}
          />
        )}
        {isMobileLayout && <SearchPill />}
        <CategoriesPresenter
          userId={userId}
          videoViewCount={feeds.videoViewCount}
          onCategoriesUpdated={refresh}
        />
      </View>
    </UserInterfaceIdiomProvider>
  );
};

/** Restarts the feed if another user signs in, or if a tablet is rotated. */
const VideoFeedsPageContent = () => {
  const userId = useCurrentUserId();
  const visitor = useIsAnonymousUser() ? 'anonymous' : userId;
  return <Content key={`${visitor}${useTabletOrientation()}`} />;
};
export default VideoFeedsPageContent;

const styles = StyleSheet.create({
  page: { flex: 1 },
  video: { overflow: 'hidden' },
});
