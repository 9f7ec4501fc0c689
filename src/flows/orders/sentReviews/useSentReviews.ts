import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useVideoMessageList } from '@/services/videos/useVideoMessageList';

export const reportReviewViewed = () => AnalyticEvents.default.orderReviewViewed({ from: 'sent_reviews' });

/** Under each card stands the store that it is about. */
export const kStoreBelowCard = { profileType: 'related', profilePlacement: 'bottom-outside' } as const;

/** The user's reviews, the newest first, for a page that shows them. */
export const useSentReviews = (uid: string, pageSize: number) => {
  usePageViewTracking((events) => events.userSentReviewsPageViewed());
  return useVideoMessageList(
    { mode: 'buyer', type: 'reviews', uid, availableOnly: true, sortDir: 'desc' },
    pageSize,
  );
};
