import { Image } from 'expo-image';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { FileMetadata, FileRef } from '@/services/cloud';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

/** Opens a file on the device. `kind` is only known in browsers; in the phone app the file name has an extension. */
export const openLocalFile = async (uri: string) => ({
  kind: undefined as string | undefined,
  sendTo: (place: FileRef, metadata: FileMetadata) => place.putFile(uri, metadata),
});

/** Adds a blurhash to a picture's URL, to be shown while the picture loads. */
export const withPlaceholder = async (address: string, uri: string) => {
  try {
    const small = await ImageManipulator.manipulate(uri).resize({ width: 32 }).renderAsync();
    const { uri: smallUri } = await small.saveAsync({ compress: 1, format: SaveFormat.JPEG });
    const hash = await Image.generateBlurhashAsync(smallUri, [4, 4]);
    return hash ? `${address}#${encodeURIComponent(hash)}` : address;
  } catch (failure) {
    onErrorIgnore(failure);
    return address;
  }
};
