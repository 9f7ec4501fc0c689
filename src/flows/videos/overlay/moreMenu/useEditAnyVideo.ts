/*
 * Opens the editor that fits the video and passes the result to `onUpdated`. Clips go to a modal
 * screen, reviews to a sheet that needs the order first, and other types are refused. The results
 * differ too: a clip is fetched again after editing, while the finished review is merged into the
 * old video.
 */
import { useOpenReview } from '@/appComponents/orders/review/ReviewBottomSheetSlot';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { type AnyVideo, AnyVideoType } from '@/domain/anyVideo/AnyVideo';
import { isKesClipVideo } from '@/domain/anyVideo/anyVideoRights';
import { usePersistFn } from '@/services/async/usePersistFn';
import { snapshotToDataWithId } from '@/services/cloud';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { orderDoc } from '@/services/orders/orderDoc';
import { clipSearchResultItemToKesClipVideoInfo } from '@/services/videos/clipSearchResultItemToKesClipVideoInfo';
import { getVideoClipInfo } from '@/services/videos/clipsApi';

const readOrder = async (orderId: string) => {
  const snapshot = await orderDoc(orderId).get();
  return snapshot.exists ? snapshotToDataWithId(snapshot) : undefined;
};

/** Loads the edited clip again: starting from the old data, a second edit would undo the first. */
const readAnew = async (clip: AnyVideo) => {
  const item = await getVideoClipInfo(clip.author?.id ?? '', clip.id).catch(onErrorIgnore);
  // The old `key` is carried over, so the fresh clip keeps its identity for code that matches
  // items by key. If the request yields no item, the caller gets the clip as it was before the
  // edit.
  return item ? { ...clipSearchResultItemToKesClipVideoInfo(item), key: clip.key } : clip;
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
      navigation.push('editKesClip', {
        screen: '_clipInfo',
        params: { video, onDone: async () => onUpdated?.(await readAnew(video)) },
      });
      return;
    }
    if (video.type !== AnyVideoType.Review) throw new Error('Edit is not supported for this video');
    // A review without an order id, or one whose order document doesn't exist, opens nothing and
    // shows no alert. Only a failed read is alerted.
    const order = video.orderId && (await readOrder(video.orderId).catch(onErrorAlert));
    if (order)
      openReview({ order, message: video, onFinish: (review) => onUpdated?.({ ...video, ...review }) });
  });
};
