import { Observable } from 'rxjs';

/** In ms: how long a comment is pinned, and how long it stays after each further upvote. */
export interface PinTimes {
  pinTime: number;
  additionalTime: number;
}

/** Emits the upvoted comment that is pinned now, or undefined. Others wait in the order of their first upvote. */
export const processUpvoteSignal =
  ({ pinTime, additionalTime }: PinTimes) =>
  <Upvote extends { commentId: string }>(upvotes$: Observable<Upvote>) =>
    new Observable<Upvote | undefined>((subscriber) => {
      /** The first upvote's comment is pinned; the others wait. */
      let queue: Upvote[] = [];
      let timer: ReturnType<typeof setTimeout> | undefined;

      const pinFor = (time: number) => {
        clearTimeout(timer);
        timer = setTimeout(pinNext, time);
      };
      const pinNext = () => {
        const ended = queue[0]?.commentId;
        queue = queue.filter(({ commentId }) => commentId !== ended);
        const next = queue[0]?.commentId;
        subscriber.next(queue.findLast(({ commentId }) => commentId === next));
        if (next !== undefined) pinFor(pinTime);
      };

      subscriber.next(undefined);
      const subscription = upvotes$.subscribe({
        next: (upvote) => {
          const pinned = queue[0]?.commentId;
          if (pinned !== upvote.commentId) queue.push(upvote);
          if (pinned !== undefined && pinned !== upvote.commentId) return;
          subscriber.next(upvote);
          pinFor(pinned === undefined ? pinTime : additionalTime);
        },
        error: (failure) => subscriber.error(failure),
        complete: () => subscriber.complete(),
      });
      return () => {
        subscription.unsubscribe();
        clearTimeout(timer);
      };
    });
