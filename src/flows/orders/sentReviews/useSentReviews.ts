import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useVideoMessageList } from '@/services/videos/useVideoMessageList';

export const reportReviewViewed = () => AnalyticEvents.default.orderReviewViewed({ from: 'sent_reviews' });

/** Card props that show the reviewed store below each card. */
export const kStoreBelowCard = { profileType: 'related', profilePlacement: 'bottom-outside' } as const;

/** The user's reviews, the newest first. Also logs the view of the page that uses it. */
export const useSentReviews = (uid: string, pageSize: number) => {
  usePageViewTracking((events) => events.userSentReviewsPageViewed());
  return useVideoMessageList(
    { mode: 'buyer', type: 'reviews', uid, availableOnly: true, sortDir: 'desc' },
    pageSize,
  );
};
