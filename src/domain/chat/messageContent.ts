import { type ChatMessage, type ChatMessageOf, ChatMessageType, type LocalFile } from './ChatMessage';

const isLocalFile = <Media extends object>(media: Media): media is Extract<Media, LocalFile> =>
  Object.hasOwn(media, 'localFileUri');
export const isLocalImageContent = isLocalFile;
export const isLocalVideoContent = isLocalFile;
export const isLocalVideoThumbnail = isLocalFile;

/** Words that begin with "{" leave the content empty, so the message's own `text` stands in. */
export const getMessageText = ({ content, text }: ChatMessageOf<ChatMessageType.Text>) =>
  [content.text, text].find((words) => typeof words === 'string') ?? '';

export const getImageAddress = ({ content }: ChatMessageOf<ChatMessageType.Picture>) =>
  isLocalImageContent(content) ? content.localFileUri : content.imageUrl;

export const getVideoAddress = ({ content }: ChatMessageOf<ChatMessageType.Video>) =>
  isLocalVideoContent(content) ? content.localFileUri : content.videoUrl;

/** The uploaded picture that stands for a message in a notification. */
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
