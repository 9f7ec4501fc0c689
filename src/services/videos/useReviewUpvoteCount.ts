import { useCallback, useEffect, useState } from 'react';
import { docQuery } from '@/services/cloud';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { type ReviewMessageUpdate, useReviewMessageUpdatedHandler } from './reviewMessageUpdates';
import { videoMessageQuery } from './videoMessageQuery';

/** A review's likes: the given number, then the updates from video players and, with `liveUpdate`, from the server. */
export const useReviewUpvoteCount = (review: { id: string; upvoteCount?: number }, liveUpdate = false) => {
  const { id } = review;
  const [count, setCount] = useState(review.upvoteCount ?? 0);
  const takeOver = useCallback(
    (update: ReviewMessageUpdate) => {
      if (update.id === id) setCount(update.upvoteCount ?? 0);
    },
    [id],
  );
  useReviewMessageUpdatedHandler(takeOver);
  useEffect(() => {
    if (!liveUpdate) return;
    const subscription = docQuery(videoMessageQuery(id)).subscribe({
      next: (message) => setCount(message.data()?.upvoteCount ?? 0),
      error: onErrorIgnore,
    });
    return () => subscription.unsubscribe();
  }, [id, liveUpdate]);
  return count;
};
