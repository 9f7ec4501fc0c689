import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { rovantaDebug as debug } from '@/services/postLinks/rovantaDebug';
import { useAuthToken } from '@/services/session/useAuthToken';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { uploadToS3PreSignedUrl } from '@/services/uploads/uploadToS3PreSignedUrl';
import { callClipsService } from '@/services/videos/clipsApi';

interface AnnouncedImage {
  uploadFileUrl: string;
  /** `imageURL` is a path under `cdnUrl`. */
  image: { cdnUrl: string; metaIdentifier: string; metaData: { imageURL: string } };
}

/** The upload can do without them. */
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

/** Sends a photo of the device to the clips service, and answers its public address. */
export const useUploadRovantaPostImage = () => {
  const [idToken] = useAuthToken();
  const userId = useCurrentUserId();
  return async (localFileUri: string) => {
    if (!idToken || !userId) throw new Error('User must be logged in');
    const { mediaType, size } = await readFileDetails(localFileUri);
    const title = localFileUri.slice(localFileUri.lastIndexOf('/') + 1);
    const createdAt = new Date().toISOString();
    const announcement = {
      fileName: mediaType ? `${title}.${mediaType.split('/')[1]}` : title,
      fileMeta: { fileCategory: 'generic' },
      metaData: { createdBy: userId, title, caption: title, mediaType, size, alt: title, createdAt },
    };
    const answer = await callClipsService('/upload', announcement, idToken);
    const { uploadFileUrl, image }: AnnouncedImage = await answer.json();
    await uploadToS3PreSignedUrl({
      preSignedUrl: uploadFileUrl,
      localFileUri,
      contentType: mediaType ?? 'image/jpeg',
      filename: title,
    });

    const { cdnUrl, metaIdentifier, metaData } = image;
    const update = {
      id: userId,
      metaIdentifier,
      metaData: { ...metaData, id: metaIdentifier, status: 'uploaded' },
    };
    // The picture is served also without this mark.
    await callClipsService('/updateMedia', update, idToken).catch((failure) => {
      debug.error('failed to mark the image as uploaded: ', failure);
      onErrorAlert(failure);
    });
    return cdnUrl + metaData.imageURL;
  };
};
