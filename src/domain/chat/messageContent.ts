import { type ChatMessage, type ChatMessageOf, ChatMessageType, type LocalFile } from './ChatMessage';

const isLocalFile = <Media extends object>(media: Media): media is Extract<Media, LocalFile> =>
  Object.hasOwn(media, 'localFileUri');
export const isLocalImageContent = isLocalFile;
export const isLocalVideoContent = isLocalFile;
export const isLocalVideoThumbnail = isLocalFile;

/**
 * Returns what the user has written. A text that begins with "{" was parsed as JSON, so `content.text` may be missing;
 * `text` still has the original.
 */
export const getMessageText = ({ content, text }: ChatMessageOf<ChatMessageType.Text>) =>
  [content.text, text].find((value) => typeof value === 'string') ?? '';

export const getImageAddress = ({ content }: ChatMessageOf<ChatMessageType.Picture>) =>
  isLocalImageContent(content) ? content.localFileUri : content.imageUrl;

export const getVideoAddress = ({ content }: ChatMessageOf<ChatMessageType.Video>) =>
  isLocalVideoContent(content) ? content.localFileUri : content.videoUrl;

/** The URL of the uploaded picture that represents a message, in a notification for example. */
export const getMessageThumbnailUrl = ({ type, content }: ChatMessage) => {
  switch (type) {
    case ChatMessageType.Picture:
      return isLocalImageContent(content) ? undefined : content.thumbnailUrl || content.imageUrl;
    case ChatMessageType.Video:
      return isLocalVideoContent(content) ? undefined : content.thumbnail?.url;
    case ChatMessageType.Order:
    case ChatMessageType.Product:
      return content.imageUrl;
    default:
      return undefined;
  }
};
