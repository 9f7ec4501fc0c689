import { useEffect } from 'react';
import { BehaviorSubject } from 'rxjs';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { MessagePurpose } from '@/domain/enums/videoMessages';
import type { Order } from '@/domain/order/Order';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useTask } from '@/services/async/useTask';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { onLogout } from '@/services/session/onLogout';
import { useSendOrderVideo } from '@/services/videos/useSendOrderVideo';
import { useUploadOrderVideoWithCompression } from '@/services/videos/useUploadOrderVideoWithCompression';
import { useWiredOrderVideoMessage } from '@/services/videos/useWiredOrderVideoMessage';

/** Both kinds are sent to the buyer, who is also the giver of a gift. */
export type ThankYouKind = 'seller_to_buyer' | 'gift_receiver_to_sender';

/** Null when there is none, undefined until that is known. */
export const useThankYouVideo = (order: Order, kind: ThankYouKind) =>
  useWiredOrderVideoMessage({
    orderId: order.id,
    userIdFrom: kind === 'seller_to_buyer' ? order.sellerId : order.gifting?.recipientId,
    userIdTo: order.buyerId,
    type: MessagePurpose.thankYou,
  });

interface RecordedVideo {
  uri: string;
  /** Set once the video is uploaded, so that a retry doesn't upload it again. */
  videoURL?: string;
}

/** Videos that could not be sent, by order and kind. Kept outside the page, since users leave it while offline. */
const unsent$ = new BehaviorSubject<Record<string, RecordedVideo | undefined>>({});
const keep = (key: string, video?: RecordedVideo) => unsent$.next({ ...unsent$.value, [key]: video });
onLogout(() => unsent$.next({}));

/** `record` opens the camera and sends the recorded video. After a failure, `retry` sends the same video again. */
export const useRecordThankYou = (
  { id: orderId, buyerId: userIdTo = '' }: Order,
  kind: ThankYouKind,
  hasArrived: boolean,
) => {
  const navigation = useRootNavigation();
  const { send } = useSendOrderVideo();
  const upload = useUploadOrderVideoWithCompression();
  const isSeller = kind === 'seller_to_buyer';
  const key = `${orderId}/${kind}`;
  const [{ [key]: unsent }] = useBehaviorSubject(unsent$);
  // The video has arrived after all: only the response was lost.
  useEffect(() => {
    if (hasArrived && unsent) keep(key);
  }, [hasArrived, unsent, key]);

  const { loading, request } = useTask(async (video: RecordedVideo) => {
    keep(key);
    try {
      video.videoURL ??= await upload(video.uri);
      await send({ orderId, userIdTo, videoURL: video.videoURL, purpose: 'thankYou' });
    } catch (failure) {
      keep(key, video);
      throw failure;
    }
    AnalyticEvents.default.thankYouVideoCreated({ type: kind });
  });
  const record = () =>
    navigation.push('_camera', {
      title: 'Thank You',
      type: 'video',
      onSelected: (uri) => request({ uri }),
      onPageViewed: (events, phase) => {
        if (isSeller && phase === 'camera') events.sellerSoldOrderDetailSubmitThankYouVideoPageViewed();
      },
    });
  return {
    isSending: loading,
    record,
    retry: unsent && !hasArrived ? () => request(unsent).catch(onErrorAlert) : undefined,
  };
};
