import { imageResize } from '@/components/images/imageResize';
import { avatarPreview } from '@/components/images/imageSizes';
import { fetchDataURI } from './fetchDataURI';

/** Resolves to a small copy of the picture, as a data URI. */
export const processImage = async (address: string, _width = 500) =>
  fetchDataURI(imageResize(address, avatarPreview) ?? address);
