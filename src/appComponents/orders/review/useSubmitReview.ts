import { useRef } from 'react';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import type { OrderVideoReviewEmoji } from '@/domain/enums/videoMessages';
import type { ReviewRequest } from '@/domain/order/ReviewRequest';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useTask } from '@/services/async/useTask';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useSendOrderVideo } from '@/services/videos/useSendOrderVideo';
import { useUploadOrderVideoWithCompression } from '@/services/videos/useUploadOrderVideoWithCompression';

/**
 * Submits the review once the user has picked an emoji: records a video or reuses the old one, uploads it and sends
 * the review.
 */
export const useSubmitReview = (
  { order, message, onFinish }: ReviewRequest,
  emoji: OrderVideoReviewEmoji | undefined,
) => {
  const navigation = useRootNavigation();
  const { send, change } = useSendOrderVideo();
  const upload = useUploadOrderVideoWithCompression();
  /** The last recording, with its URL once uploaded: kept for a retry, until the review has been sent. */
  const pending = useRef<{ uri: string; videoURL?: string }>(undefined);

  const addressOf = async (uri: string) => {
    if (uri === message?.videoURL) {
      pending.current = undefined;
      return uri;
    }
    const recording = pending.current?.uri === uri ? pending.current : { uri, videoURL: undefined };
    pending.current = recording;
    recording.videoURL ??= await upload(uri);
    return recording.videoURL;
  };

  const { loading, error, request } = useTask(async (uri: string) => {
    if (!emoji) return;
    const content = { emoji, videoURL: await addressOf(uri) };
    if (message) {
      await change(message.id, { updateMask: ['emoji', 'videoURL'], ...content });
      AnalyticEvents.default.orderReviewUpdated();
    } else {
      const { id: orderId, sellerId: userIdTo = '' } = order;
      await send({ orderId, userIdTo, ...content, purpose: 'review' });
      AnalyticEvents.default.orderReviewCreated();
    }
    pending.current = undefined;
    onFinish?.(content);
  });
  // The page shows the error, because `hasFailed` is true then.
  const submit = (uri: string) => request(uri).catch(onErrorIgnore);

  const record = () =>
    navigation.push('_camera', { title: 'Review Video', type: 'video', onSelected: submit });
  const next = () => {
    if (!message) return record();
    const url = message.videoURL ?? '';
    navigation.push('_mediaPreview', {
      url,
      type: 'video',
      retakeButtonText: 'Retake',
      onConfirm: (_url, preview) => {
        preview.goBack();
        submit(url);
      },
      onRetake: (preview) => {
        preview.goBack();
        record();
      },
    });
  };
  const retry = () => (pending.current ? submit(pending.current.uri) : next());
  return { isSubmitting: loading, hasFailed: Boolean(error), next, retry };
};
