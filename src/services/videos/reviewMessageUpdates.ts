import { useEffect } from 'react';
import { Subject } from 'rxjs';

export interface ReviewMessageUpdate {
  id: string;
  upvoteCount?: number;
}

/** Tells the cards of a review, on whichever page, what a player has learnt about it. */
const updates$ = new Subject<ReviewMessageUpdate>();

const notify = (update: ReviewMessageUpdate) => updates$.next(update);
export const useNotifyReviewMessageUpdated = () => notify;

export const useReviewMessageUpdatedHandler = (handler: (update: ReviewMessageUpdate) => void) =>
  useEffect(() => {
    const subscription = updates$.subscribe(handler);
    return () => subscription.unsubscribe();
  }, [handler]);
