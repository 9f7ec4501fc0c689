import { rovantaDebug as debug } from '@/services/postLinks/rovantaDebug';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { sendToClipsService } from '@/services/videos/sendToClipsService';

interface SentImage {
  metaIdentifier: string;
  cdnUrl: string;
  /** `imageURL` is a path under `cdnUrl`. */
  metaData: { imageURL: string };
}

/** Reads the file's media type and size. The upload works without them, so failures are only logged. */
const readFileDetails = async (uri: string): Promise<{ mediaType?: string; size?: number }> => {
  try {
    const response = await fetch(uri);
    if (response.ok) {
      const { type, size } = await response.blob();
      return { mediaType: type || undefined, size };
    }
    debug.error('HTTP Error: ', response.status);
  } catch (failure) {
    debug.error('Fetching file details error:', failure);
  }
  return {};
};

/** Returns a function that uploads a photo from the device to the clips service and resolves to its public URL. */
export const useUploadRovantaPostImage = () => {
  const userId = useCurrentUserId();
  return async (localFileUri: string) => {
    if (!userId) throw new Error('User must be logged in');
    const { mediaType, size } = await readFileDetails(localFileUri);
    const title = localFileUri.slice(localFileUri.lastIndexOf('/') + 1);
    const { cdnUrl, metaData } = await sendToClipsService<SentImage>({
      kind: 'image',
      localFileUri,
      fileName: mediaType ? `${title}.${mediaType.split('/')[1]}` : title,
      contentType: mediaType ?? 'image/jpeg',
      metaData: {
        createdBy: userId,
        title,
        caption: title,
        mediaType,
        size,
        alt: title,
        createdAt: new Date().toISOString(),
      },
    });
    return cdnUrl + metaData.imageURL;
  };
};
