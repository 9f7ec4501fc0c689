import { useEffect, useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { bufferTime, EMPTY, filter, type Observable, switchMap } from 'rxjs';
import type { CommentSnapshot } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import type { CommentChannelMessage } from '@/domain/show/showMessages';
import { useRTMService } from '@/flows/showcase/channels/RTMServiceProvider';
import { useWiredTolvPurchaseAnimationView } from '@/flows/showcase/switches/useWiredTolvPurchaseAnimationView';
import type { MessageReader } from '@/services/channels/messageReaders';
import { useCreateObservable } from '@/services/observables/useCreateObservable';
import { transcodeTimestamp } from '@/services/rest/FirestoreTimestampMiddleware';

/** For busy shows: new comments are added once in `PERIOD` ms, and only the latest `MOST_AT_ONCE` of them. */
const PERIOD = 1000;
const MOST_AT_ONCE = 5;

const toSnapshots = (read: MessageReader<CommentChannelMessage>): CommentSnapshot[] => {
  const message = read();
  if (!message) return [];
  const { docId, ...comment } = transcodeTimestamp(message);
  return [{ id: docId, data: () => comment }];
};

/** The comments received over the show's channel since the list was mounted, the newest first. */
export const useLiveComments = (isLive: boolean) => {
  const commentsRTM = useRTMService()?.commentsRTM;
  const animatePurchase = useWiredTolvPurchaseAnimationView();
  const [comments, setComments] = useState<CommentSnapshot[]>([]);

  // New tokens replace the channel. The comments collected by then must not be lost, so the stream below goes on.
  const messages$ = useCreateObservable(
    (channel$: Observable<typeof commentsRTM>) =>
      channel$.pipe(switchMap((channel) => channel?.channelMessage ?? EMPTY)),
    [],
    commentsRTM,
  );

  useEffect(() => {
    if (!isLive) return;
    const listening = messages$
      .pipe(
        bufferTime(PERIOD),
        filter((messages) => messages.length > 0),
      )
      .subscribe((messages) => {
        const batch = messages.slice(-MOST_AT_ONCE).reverse().flatMap(toSnapshots);
        animatePurchase(batch);
        LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
        setComments((earlier) => [...batch, ...earlier]);
      });
    return () => listening.unsubscribe();
  }, [isLive, messages$, animatePurchase]);

  return comments;
};
