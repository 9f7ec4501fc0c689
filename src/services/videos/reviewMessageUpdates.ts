import { useEffect } from 'react';
import { Subject } from 'rxjs';

export interface ReviewMessageUpdate {
  id: string;
  upvoteCount?: number;
}

/** Notifies the cards of a review, on all pages, when a video player has newer data. */
const updates$ = new Subject<ReviewMessageUpdate>();

const notify = (update: ReviewMessageUpdate) => updates$.next(update);
export const useNotifyReviewMessageUpdated = () => notify;

export const useReviewMessageUpdatedHandler = (handler: (update: ReviewMessageUpdate) => void) =>
  useEffect(() => {
    const subscription = updates$.subscribe(handler);
    return () => subscription.unsubscribe();
  }, [handler]);
