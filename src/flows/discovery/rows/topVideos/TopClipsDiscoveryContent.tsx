import type { Observable } from 'rxjs';
import type { RelatedVideosProvider } from '@/appComponents/videoCards/anyVideoRelatedProviderFactory';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ListFailure } from '@/components/lists/ListFailure';
import { useOnPageReturn } from '@/components/navigation/useOnPageReturn';
import { DiscoveryRowLoadingMore } from '@/flows/discovery/rows/loaders/DiscoveryRowLoadingMore';
import { retryOf } from '@/services/paging/retryOf';
import { useTopClipList } from '@/services/videos/useTopClipList';
import { TopVideosRow } from './TopVideosRow';
import { useDiscoveryTopVideosMetrics } from './useDiscoveryTopVideosMetrics';

export const TopClipsDiscoveryContent = ({ focused$ }: { focused$?: Observable<boolean> }) => {
  const { rpx } = useResponsiveContext();
  const clips = useTopClipList(useIsMobileLayout() ? 15 : 30);
  const { data, data$, loadMore, isInitializing, isLoadingMore, error } = clips;
  const metrics = useDiscoveryTopVideosMetrics(20);
  const { imageWidth: width, imageHeight: height, borderRadius } = metrics;
  // The player and the row share one list, so what one of them loads appears in both.
  const provideClips: RelatedVideosProvider = ({ id }) => ({
    items: data,
    index: data.findIndex((clip) => clip.id === id),
    source: { type: 'infinite-list', videos$: () => data$, onLoadMore: loadMore },
  });
  const retry = retryOf(clips);
  useOnPageReturn(() => error !== undefined && retry());
  const failure = error ? (
    <ListFailure onRetry={retry} style={{ height, justifyContent: 'center' }} />
  ) : undefined;
  return (
    <TopVideosRow
      title="KesClips Shoppable Videos "
      videos={isInitializing ? undefined : data}
      metrics={metrics}
      focused$={focused$}
      elements={['profile']}
      profileOpenScene="video_clip_card"
      profileProps={{ nameTextStyle: { fontSize: rpx(11), lineHeight: rpx(18) } }}
      onProvideRelatedVideos={provideClips}
      emptyMessage={failure}
      // After a failure the footer moves the end of the row, which would trigger this again and again.
      onLoadMore={error ? undefined : loadMore}
      renderFooter={() =>
        failure ??
        (isLoadingMore ? <DiscoveryRowLoadingMore style={{ width, height, borderRadius }} /> : null)
      }
    />
  );
};
