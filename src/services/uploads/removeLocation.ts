import { File } from 'expo-file-system';
import type { ImagePickerAsset } from 'expo-image-picker';
import { findVideoMetadata, freeSpace } from './videoMetadata';
import { withoutMetadata } from './withoutMetadata';

const cleanVideo = async (file: File) => {
  const handle = file.open();
  const read = (at: number) => {
    handle.offset = at;
    return handle.readBytes(16);
  };
  try {
    for (const { at, size } of await findVideoMetadata(read, handle.size ?? 0)) {
      handle.offset = at;
      handle.writeBytes(freeSpace(size));
    }
  } finally {
    handle.close();
  }
};

/** Removes the location from a photo or video. Overwrites the file, which is the app's own copy from the picker. */
export const removeLocation = async ({ uri, type }: ImagePickerAsset) => {
  const file = new File(uri);
  if (type === 'video') await cleanVideo(file);
  if (type === 'image') {
    const photo = await file.bytes();
    const clean = withoutMetadata(photo);
    if (clean.length < photo.length) file.write(clean);
  }
  return uri;
};
