import type { CreateVideoMessageRequest, PatchVideoMessageRequest } from '@/api/models/messages';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { isDoneAlready } from '@/services/rest/isDoneAlready';
import { requireUserId } from '@/services/session/requireUserId';
import { findOrderVideoMessageId } from './useWiredOrderVideoMessage';

/** Sends an order's review or thank-you, and changes one that was sent. */
export const useSendOrderVideo = () => {
  const { messageService } = useServiceFactory();

  const change = (messageId: string, patchVideoMessageRequest: PatchVideoMessageRequest) =>
    messageService.messageApiControllerPatchVideoMessage({
      messageId,
      userId: requireUserId(),
      patchVideoMessageRequest,
    });

  const send = async (message: CreateVideoMessageRequest) => {
    try {
      await messageService.messageApiControllerCreateVideoMessage({ createVideoMessageRequest: message });
    } catch (failure) {
      if (!isDoneAlready(failure)) throw failure;
      const { orderId, userIdTo, purpose, videoURL } = message;
      const sent = await findOrderVideoMessageId({
        orderId,
        userIdFrom: requireUserId(),
        userIdTo,
        type: purpose,
      });
      if (!sent) throw failure;
      // An earlier attempt was stored, but its response was lost. The user may have changed the video or emoji since.
      await change(
        sent,
        message.purpose === 'review'
          ? { updateMask: ['emoji', 'videoURL'], emoji: message.emoji, videoURL }
          : { updateMask: ['videoURL'], videoURL },
      );
    }
  };
  return { send, change };
};
