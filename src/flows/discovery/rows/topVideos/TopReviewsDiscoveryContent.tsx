import type { Observable } from 'rxjs';
import { anyVideoRelatedProviderFactory } from '@/appComponents/videoCards/anyVideoRelatedProviderFactory';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { useAutoReFetchObservable } from '@/flows/discovery/rows/useAutoReFetchObservable';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { TopVideosRow } from './TopVideosRow';
import { useDiscoveryTopVideosMetrics } from './useDiscoveryTopVideosMetrics';

interface TopReviewsDiscoveryContentProps {
  topReviews$: Observable<AnyVideo[]>;
  focused$?: Observable<boolean>;
}

const NAME_LINES = 2;
const NAME_LINE = 14;

export const TopReviewsDiscoveryContent = ({ topReviews$, focused$ }: TopReviewsDiscoveryContentProps) => {
  const { rpx } = useResponsiveContext();
  const reviews = useAutoReFetchObservable(topReviews$, [topReviews$]);
  return (
    <TopVideosRow
      title="Our Customer Favorites!"
      videos={reviews}
      metrics={useDiscoveryTopVideosMetrics(NAME_LINES * NAME_LINE)}
      focused$={focused$}
      elements={['emoji', 'profile']}
      profileOpenScene="review_video_card"
      profileProps={{
        numberOfLines: NAME_LINES,
        nameTextStyle: { fontSize: rpx(11), lineHeight: rpx(NAME_LINE) },
      }}
      onProvideRelatedVideos={anyVideoRelatedProviderFactory(reviews ?? [])}
      onPress={() => AnalyticEvents.default.orderReviewViewed({ as: 'buyer', from: 'discovery_top_reviews' })}
    />
  );
};
