/*
 * Removes a clip or an order video on the backend, after a confirmation and under a loading
 * indicator. `useDeleteAnyVideo` picks one of two inner hooks by the kind of video, and these do
 * the request, the analytics event and the step back. They signal failure by throwing, which the
 * exported function turns into a log entry and an alert. `onDeleted` therefore runs only if the
 * chosen deletion did not throw.
 */
import { useLoading } from '@/components/actions/useLoading';
import { withConfirm } from '@/components/modals/withConfirm';
import { useSafeNavBack } from '@/components/navigation/useSafeNavBack';
import {
  type AnyVideo,
  AnyVideoType,
  type KesClipVideoInfo,
  type VideoMessageInfo,
} from '@/domain/anyVideo/AnyVideo';
import { isKesClipVideo, isOrderVideo } from '@/domain/anyVideo/anyVideoRights';
import { MessageThankYouType } from '@/domain/enums/videoMessages';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { makeDebug } from '@/services/debug';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { currentUserId } from '@/services/session/currentUserId';
import { useAuthToken } from '@/services/session/useAuthToken';
import { clipsApiDeleteVideoClips } from '@/services/videos/clipsApi';
import { clipsChanged$ } from '@/services/videos/clipsChanged$';

const debug = makeDebug('any-video-clips');

/** Deletes a seller's clip from the media service, and then from the marketplace. */
const useDeleteKesClip = () => {
  const { storeService } = useServiceFactory();
  const [, refreshToken] = useAuthToken();
  const goBack = useSafeNavBack();
  return async ({ id, author, videoTitle }: KesClipVideoInfo) => {
    const token = await refreshToken();
    // Without a token or an author id no request is sent, and `isDeleted` is falsy just as it is
    // for a response that is not ok. All these cases end in the same error.
    const isDeleted = token && author?.id && (await clipsApiDeleteVideoClips(token, author.id, id)).ok;
    if (!isDeleted) throw new Error('The video could not be deleted. Please try again later.');
    AnalyticEvents.default.kesclipDeleted({
      sellerId: author.id,
      sellerName: author.storeFrontName ?? '',
      id,
      title: videoTitle,
    });
    // The clips API has already accepted the deletion, so a failed sync must not look like a
    // failed deletion. Its error is swallowed, and the steps below still run.
    await storeService.storeApiControllerSyncKesClip({ id }).catch(onErrorIgnore);
    goBack();
    clipsChanged$.next();
  };
};

/** Makes a review or a thank-you video unavailable. */
const useDeleteOrderVideo = () => {
  const { messageService } = useServiceFactory();
  const goBack = useSafeNavBack();
  return async (video: VideoMessageInfo) => {
    // If this call rejects, neither the analytics event nor the step back happens, and the player
    // stays open.
    await messageService.messageApiControllerSwitchMessageToUnavailableByApp({
      userId: currentUserId() ?? '',
      messageId: video.messageId,
    });
    const events = AnalyticEvents.default;
    if (video.type === AnyVideoType.Review) events.orderReviewDeleted();
    else
      events.thankYouVideoDeleted({
        type:
          video.thankYouType === MessageThankYouType.SellerToBuyer
            ? 'seller_to_buyer'
            : 'gift_receiver_to_sender',
      });
    goBack();
  };
};

/** Deletes a video after a confirmation, and then closes the player. */
export const useDeleteAnyVideo = (
  video: AnyVideo,
  { onDeleted }: { onDeleted?: (video: AnyVideo) => void },
) => {
  const deleteKesClip = useDeleteKesClip();
  const deleteOrderVideo = useDeleteOrderVideo();
  const loading = useLoading();
  return usePersistFn(async () => {
    const isClip = isKesClipVideo(video);
    // Unsupported kinds are refused before the user is asked anything. This throw lies outside the
    // `try`, so it rejects the returned promise instead of showing the alert below.
    if (!isClip && !isOrderVideo(video)) throw new Error('Deletion is not support for this kind of video');
    // Declining ends the function before the loading indicator appears, so there is nothing to
    // hide.
    if (!(await withConfirm())) return;
    loading.show();
    try {
      await (isClip ? deleteKesClip(video) : deleteOrderVideo(video));
      onDeleted?.(video);
    } catch (failure) {
      debug.error('%s', failure);
      onErrorAlert(failure);
    } finally {
      loading.hide();
    }
  });
};
