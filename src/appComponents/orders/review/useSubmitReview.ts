import { useRef } from 'react';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { MessagePurpose, type OrderVideoReviewEmoji } from '@/domain/enums/videoMessages';
import type { ReviewContent, ReviewRequest } from '@/domain/order/ReviewRequest';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useTask } from '@/services/async/useTask';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { isDoneAlready } from '@/services/rest/isDoneAlready';
import { requireUserId } from '@/services/session/requireUserId';
import { useUploadOrderVideoWithCompression } from '@/services/videos/useUploadOrderVideoWithCompression';
import { findOrderVideoMessageId } from '@/services/videos/useWiredOrderVideoMessage';

/** From the chosen face on: the camera or the old video, the upload, and the review itself. */
export const useSubmitReview = (
  { order, message, onFinish }: ReviewRequest,
  emoji: OrderVideoReviewEmoji | undefined,
) => {
  const navigation = useRootNavigation();
  const { messageService } = useServiceFactory();
  const upload = useUploadOrderVideoWithCompression();
  /** The last recording that was to be sent, and its address once it is uploaded. */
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

  const change = (messageId: string, content: ReviewContent) =>
    messageService.messageApiControllerPatchVideoMessage({
      messageId,
      userId: requireUserId(),
      patchVideoMessageRequest: { updateMask: ['emoji', 'videoURL'], ...content },
    });

  const create = async (content: ReviewContent) => {
    const { id: orderId, sellerId: userIdTo = '' } = order;
    try {
      await messageService.messageApiControllerCreateVideoMessage({
        createVideoMessageRequest: { orderId, userIdTo, ...content, purpose: 'review' },
      });
    } catch (failure) {
      if (!isDoneAlready(failure)) throw failure;
      const name = { orderId, userIdFrom: requireUserId(), userIdTo, type: MessagePurpose.review };
      const published = await findOrderVideoMessageId(name);
      if (!published) throw failure;
      // The buyer may have chosen another face or film since.
      await change(published, content);
    }
  };

  const { loading, error, request } = useTask(async (uri: string) => {
    if (!emoji) return;
    const content = { emoji, videoURL: await addressOf(uri) };
    if (message) {
      await change(message.id, content);
      AnalyticEvents.default.orderReviewUpdated();
    } else {
      await create(content);
      AnalyticEvents.default.orderReviewCreated();
    }
    pending.current = undefined;
    onFinish?.(content);
  });
  // The page shows the failure.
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
