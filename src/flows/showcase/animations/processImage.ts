import { imageResize } from '@/components/images/imageResize';
import { avatarPreview } from '@/components/images/imageSizes';
import { fetchDataURI } from './fetchDataURI';

/** A small copy of the picture, as text. */
export const processImage = async (address: string, _width = 500) =>
  fetchDataURI(imageResize(address, avatarPreview) ?? address);
