import { Suspense, useMemo } from 'react';
import { lazy } from '@/components/navigation/lazy';
import { PageLoading } from '@/components/navigation/PageLoading';
import { videoReviewToAnyShow } from '@/domain/show/AnyShow';
import { useProfileContext } from '@/flows/profiles/context/ProfileContext';
import { useProfileShowGridMetrics } from '@/flows/profiles/showGrid/useProfileShowGridMetrics';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useVideoMessageList } from '@/services/videos/useVideoMessageList';
import { publicReviews } from './publicReviews';
import { useProfileHomeTabFocused, useProfileHomeTabPressed } from './useProfileHomeTabEvent';

const Grid = lazy(async () => ({
  default: (await import('@/flows/profiles/showGrid/ProfileAnyShowGrid')).ProfileAnyShowGrid,
}));

const ROWS_PER_PAGE = 8;

/** A buyer's video reviews of received orders. */
export const BuyerReviewsTabContent = () => {
  const { userId } = useProfileContext();
  const { numberOfColumns } = useProfileShowGridMetrics();
  const reviews = useVideoMessageList(publicReviews(userId, 'byBuyer'), numberOfColumns * ROWS_PER_PAGE);
  const data = useMemo(() => reviews.data.map(videoReviewToAnyShow), [reviews.data]);
  useProfileHomeTabFocused(() => AnalyticEvents.default.userProfileReviewTabViewed());
  useProfileHomeTabPressed(() => AnalyticEvents.default.userProfileReviewTabPressed());
  return (
    <Suspense fallback={<PageLoading />}>
      <Grid pagination={{ ...reviews, data }} />
    </Suspense>
  );
};
