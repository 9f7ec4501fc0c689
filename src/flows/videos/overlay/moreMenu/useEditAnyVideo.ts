import { useOpenReview } from '@/appComponents/orders/review/ReviewBottomSheetSlot';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { type AnyVideo, AnyVideoType } from '@/domain/anyVideo/AnyVideo';
import { isKesClipVideo } from '@/domain/anyVideo/anyVideoRights';
import { usePersistFn } from '@/services/async/usePersistFn';
import { snapshotToDataWithId } from '@/services/cloud';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { orderDoc } from '@/services/orders/orderDoc';

const readOrder = async (orderId: string) => {
  const snapshot = await orderDoc(orderId).get();
  return snapshot.exists ? snapshotToDataWithId(snapshot) : undefined;
};

/** Opens the editor of a clip or of a review. */
export const useEditAnyVideo = (
  video: AnyVideo,
  { onUpdated }: { onUpdated?: (video: AnyVideo) => void },
) => {
  const navigation = useAppModalNavigation();
  const openReview = useOpenReview();
  return usePersistFn(async () => {
    if (isKesClipVideo(video)) {
      navigation.push('editKesClip', { screen: '_clipInfo', params: { video, onDone: onUpdated } });
      return;
    }
    if (video.type !== AnyVideoType.Review) throw new Error('Edit is not supported for this video');
    const order = video.orderId && (await readOrder(video.orderId).catch(onErrorIgnore));
    if (order)
      openReview({ order, message: video, onFinish: (review) => onUpdated?.({ ...video, ...review }) });
  });
};
