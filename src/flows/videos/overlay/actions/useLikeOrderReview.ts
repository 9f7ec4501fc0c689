import { useEffect, useRef, useState } from 'react';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { currentUserId } from '@/services/session/currentUserId';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useNotifyReviewMessageUpdated } from '@/services/videos/reviewMessageUpdates';
import { useReviewUpvoteCount } from '@/services/videos/useReviewUpvoteCount';
import { useEnsureUserLoggedIn } from './useEnsureUserLoggedIn';

type Review = Pick<AnyVideo, 'id'> & { upvoteCount?: number };

/** A review's like count, live from the server, and whether the signed-in user likes it. */
export const useLikeOrderReview = (review: Review) => {
  const { id: messageId } = review;
  const { messageService } = useServiceFactory();
  const notifyUpdated = useNotifyReviewMessageUpdated();
  const [isLoading, setLoading] = useState(false);
  const [upvote, setUpvote] = useState<{ userId: string; isUpvote: boolean }>();
  const userId = useCurrentUserId();
  // Ignore the status of a user who has signed out since.
  const isLiked = upvote?.userId === userId ? upvote?.isUpvote : undefined;

  const likeCount = useReviewUpvoteCount(review, true);
  const announced = useRef(review.upvoteCount ?? 0);
  useEffect(() => {
    if (likeCount === announced.current) return;
    announced.current = likeCount;
    notifyUpdated({ id: messageId, upvoteCount: likeCount });
  }, [likeCount, messageId, notifyUpdated]);

  const fetchStatus = usePersistFn(async () => {
    const status = await messageService.messageApiControllerCheckReviewMessageUpvoteStatus({ messageId });
    return status.isUpvote;
  });
  useEffect(() => {
    const me = currentUserId();
    if (!me || !messageId) return;
    setLoading(true);
    fetchStatus()
      .then((isUpvote) => setUpvote({ userId: me, isUpvote }))
      .catch(onErrorIgnore)
      .finally(() => setLoading(false));
  }, [messageId, fetchStatus]);

  const change = async (likes: boolean) => {
    try {
      await (likes
        ? messageService.messageApiControllerUpvoteReviewMessage({ messageId })
        : messageService.messageApiControllerUnupvoteReviewMessage({ messageId }));
    } catch (failure) {
      // This request, or an earlier one whose response was lost, may have made the change anyway.
      if ((await fetchStatus().catch(onErrorIgnore)) !== likes) throw failure;
    }
    AnalyticEvents.default.orderReviewUpvoted({ actionType: likes ? 'add' : 'remove' });
  };
  const toggle = usePersistFn(async (me: string) => {
    if (isLoading) return;
    setLoading(true);
    try {
      // If the status wasn't known yet, the button didn't show the user's like, so a press must not remove it.
      const isKnown = isLiked !== undefined;
      const wasLiked = isLiked ?? (await fetchStatus());
      if (!wasLiked || isKnown) await change(!wasLiked);
      setUpvote({ userId: me, isUpvote: !wasLiked || !isKnown });
    } catch (failure) {
      onErrorAlert(failure);
    } finally {
      setLoading(false);
    }
  });
  return { likeCount, isLiked, isLoading, onPress: useEnsureUserLoggedIn(toggle) };
};
