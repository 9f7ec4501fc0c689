import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { CapturedMedia } from '@/components/navigation/cameraParams';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { ChatMessageType } from '@/domain/chat/ChatMessage';
import { makeVideoThumbnail, shrinkPicture } from '@/flows/community/chat/sending/localMedia';
import type { MessagePayload } from '@/flows/community/chat/sending/MessageToSend';
import { chatFailures } from '@/services/chat/chatDebug';
import type { AssetType } from '@/services/uploads/uploadFile';

const payloadOf = async (type: AssetType, media: CapturedMedia): Promise<MessagePayload> => {
  const file = { localFileUri: media.uri, width: media.width ?? 0, height: media.height ?? 0 };
  if (type === 'photo') return { type: ChatMessageType.Picture, payload: await shrinkPicture(file) };
  const thumbnail = await makeVideoThumbnail(media.uri).catch((failure) => {
    chatFailures.error('failed to generate video thumbnail: ', failure);
    return undefined;
  });
  return { type: ChatMessageType.Video, payload: { ...file, thumbnail } };
};

/** Opens the camera page, and sends the photo or video that is taken or chosen there. */
export const useShareMediaFile = (sendMessage: (payload: MessagePayload) => Promise<void>) => {
  const { rpx } = useResponsiveContext();
  const navigation = useAppModalNavigation();
  return (type: AssetType) =>
    navigation.push('_camera', {
      type,
      title: type === 'photo' ? 'Take or Choose a Photo' : 'Record or Choose a Video',
      titleStyle: { fontSize: rpx(15) },
      skipConfirmation: true,
      onSelected: async (_uri, media) => {
        const payload = await payloadOf(type, media);
        // No alert: a failed message shows a red dot.
        await sendMessage(payload).catch((failure) => chatFailures.error('error send media: ', failure));
      },
    });
};
