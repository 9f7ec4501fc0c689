import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { imageResize } from '@/components/images/imageResize';
import { avatarPreview } from '@/components/images/imageSizes';

/** Resolves to a small copy of the picture, as a data URI: a square PNG. */
export const processImage = async (address: string, width = 500) => {
  const picture = await ImageManipulator.manipulate(imageResize(address, avatarPreview) ?? address)
    .resize({ width, height: width })
    .renderAsync();
  const { base64 } = await picture.saveAsync({ format: SaveFormat.PNG, base64: true });
  return `data:image/png;base64,${base64}`;
};
