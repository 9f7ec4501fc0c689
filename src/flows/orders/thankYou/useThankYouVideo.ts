import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { MessagePurpose } from '@/domain/enums/videoMessages';
import type { Order } from '@/domain/order/Order';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useTask } from '@/services/async/useTask';
import { useSendOrderVideo } from '@/services/videos/useSendOrderVideo';
import { useUploadOrderVideoWithCompression } from '@/services/videos/useUploadOrderVideoWithCompression';
import { useWiredOrderVideoMessage } from '@/services/videos/useWiredOrderVideoMessage';

/** Both kinds go to the buyer. */
export type ThankYouKind = 'seller_to_buyer' | 'gift_receiver_to_sender';

/** Null when there is none, undefined until that is known. */
export const useThankYouVideo = (order: Order, kind: ThankYouKind) =>
  useWiredOrderVideoMessage({
    orderId: order.id,
    userIdFrom: kind === 'seller_to_buyer' ? order.sellerId : order.gifting?.recipientId,
    userIdTo: order.buyerId,
    type: MessagePurpose.thankYou,
  });

/** Opens the camera, and sends what it hands back. */
export const useRecordThankYou = ({ id: orderId, buyerId: userIdTo = '' }: Order, kind: ThankYouKind) => {
  const navigation = useRootNavigation();
  const { send } = useSendOrderVideo();
  const upload = useUploadOrderVideoWithCompression();
  const isSeller = kind === 'seller_to_buyer';
  const { loading, request } = useTask(async (uri: string) => {
    const videoURL = await upload(uri);
    await send({ orderId, userIdTo, videoURL, purpose: 'thankYou' });
    AnalyticEvents.default.thankYouVideoCreated({ type: kind });
  });
  const record = () =>
    navigation.push('_camera', {
      title: 'Thank You',
      type: 'video',
      onSelected: request,
      onPageViewed: (events, phase) => {
        if (isSeller && phase === 'camera') events.sellerSoldOrderDetailSubmitThankYouVideoPageViewed();
      },
    });
  return { isSending: loading, record };
};
