import { type ChatMessage, ChatMessageType, type ContentByType } from '@/domain/chat/ChatMessage';
import {
  isLocalImageContent,
  isLocalVideoContent,
  isLocalVideoThumbnail,
} from '@/domain/chat/messageContent';
import { chatFailures } from '@/services/chat/chatDebug';
import { uploadFile } from '@/services/uploads/uploadFile';
import { makeVideoThumbnail } from './localMedia';

type Video = ContentByType[ChatMessageType.Video];

const uploadVideo = async (video: Video) =>
  isLocalVideoContent(video) ? uploadFile({ uri: video.localFileUri, type: 'video' }) : video.videoUrl;

/** Never rejects: a video can be sent without a thumbnail. */
const uploadThumbnail = async (video: Video) => {
  try {
    const thumbnail =
      video.thumbnail ??
      (isLocalVideoContent(video) ? await makeVideoThumbnail(video.localFileUri) : undefined);
    if (!thumbnail || !isLocalVideoThumbnail(thumbnail)) return thumbnail;
    const { localFileUri: uri, width, height } = thumbnail;
    return { url: await uploadFile({ uri, type: 'photo' }), width, height };
  } catch (failure) {
    chatFailures.error('error generate video thumbnail: ', failure);
    return undefined;
  }
};

/** Uploads the message's local files, and returns the message with their URLs instead. */
export const prepareMessageContent = async (message: ChatMessage): Promise<ChatMessage> => {
  if (message.type === ChatMessageType.Picture && isLocalImageContent(message.content)) {
    const { localFileUri: uri, width, height } = message.content;
    return { ...message, content: { width, height, imageUrl: await uploadFile({ uri, type: 'photo' }) } };
  }
  if (message.type === ChatMessageType.Video) {
    const { content } = message;
    const [videoUrl, thumbnail] = await Promise.all([uploadVideo(content), uploadThumbnail(content)]);
    return { ...message, content: { width: content.width, height: content.height, videoUrl, thumbnail } };
  }
  return message;
};
