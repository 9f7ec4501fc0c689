import { ImageManipulator } from 'expo-image-manipulator';
import { getThumbnailAsync } from 'expo-video-thumbnails';
import type { LocalImageContent, LocalVideoThumbnail } from '@/domain/chat/ChatMessage';

const LONGEST_SIDE = 1000;

export const shrinkPicture = async (picture: Required<LocalImageContent>): Promise<LocalImageContent> => {
  if (Math.max(picture.width, picture.height) <= LONGEST_SIDE) return picture;
  const side = picture.width > picture.height ? { width: LONGEST_SIDE } : { height: LONGEST_SIDE };
  const resized = await ImageManipulator.manipulate(picture.localFileUri).resize(side).renderAsync();
  const { uri, width, height } = await resized.saveAsync({ compress: 0.7 });
  return { localFileUri: uri, width, height };
};

export const makeVideoThumbnail = async (videoUri: string): Promise<LocalVideoThumbnail | undefined> => {
  const { uri, width, height } = await getThumbnailAsync(videoUri, { quality: 0.8 });
  return { localFileUri: uri, width, height };
};
