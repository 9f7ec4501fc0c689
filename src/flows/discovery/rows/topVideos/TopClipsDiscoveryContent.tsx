import type { Observable } from 'rxjs';
import type { RelatedVideosProvider } from '@/appComponents/videoCards/anyVideoRelatedProviderFactory';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { DiscoveryRowLoadingMore } from '@/flows/discovery/rows/loaders/DiscoveryRowLoadingMore';
import { useTopClipList } from '@/services/videos/useTopClipList';
import { TopVideosRow } from './TopVideosRow';
import { useDiscoveryTopVideosMetrics } from './useDiscoveryTopVideosMetrics';

export const TopClipsDiscoveryContent = ({ focused$ }: { focused$?: Observable<boolean> }) => {
  const { rpx } = useResponsiveContext();
  const { data, data$, loadMore, isInitializing, isLoadingMore } = useTopClipList(
    useIsMobileLayout() ? 15 : 30,
  );
  const metrics = useDiscoveryTopVideosMetrics(20);
  const { imageWidth: width, imageHeight: height, borderRadius } = metrics;
  // The player and the row go on along the same list.
  const provideClips: RelatedVideosProvider = ({ id }) => ({
    items: data,
    index: data.findIndex((clip) => clip.id === id),
    source: { type: 'infinite-list', videos$: () => data$, onLoadMore: loadMore },
  });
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
      onLoadMore={loadMore}
      renderFooter={() =>
        isLoadingMore ? <DiscoveryRowLoadingMore style={{ width, height, borderRadius }} /> : null
      }
    />
  );
};
