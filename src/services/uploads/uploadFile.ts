import { randomUUID } from 'expo-crypto';
import { roundTo } from '@/domain/basics/roundTo';
import { cloud } from '@/services/cloud';
import { whileAwake } from '@/services/media/whileAwake';
import { currentUserId } from '@/services/session/currentUserId';
import { openLocalFile, withPlaceholder } from './localFile';

export type AssetType = 'photo' | 'video';

interface UploadRequest {
  /** The URI of a file on the device. On the web it can also be a "data:" URL. */
  uri: string;
  type: AssetType;
  /** Called with the part that has been sent, from 0 to 1. */
  onProgressChanged?: (part: number) => void;
}

/** A "blob:" URL has no extension, so the file's type is used instead. */
const extensionOf = (uri: string, kind: string | undefined) => {
  if (uri.startsWith('data:')) return /^data:image\/([^;,]+)/.exec(uri)?.[1] ?? 'jpg';
  if (uri.startsWith('blob:')) return kind || 'jpg';
  return /\.([^.?/]+)(\?.*)?$/.exec(uri)?.[1] ?? 'jpg';
};

const store = async ({ uri, type, onProgressChanged }: UploadRequest) => {
  const file = await openLocalFile(uri);
  const extension = extensionOf(uri, file.kind);
  const place = cloud.storage.ref(`users/${currentUserId()}/${randomUUID()}.${extension}`);
  const upload = file.sendTo(place, {
    cacheControl: 'max-age=31536000',
    contentType: `${type === 'photo' ? 'image' : 'video'}/${extension}`,
  });
  if (onProgressChanged)
    upload.onProgress(({ bytesTransferred, totalBytes }) =>
      onProgressChanged(roundTo(bytesTransferred / totalBytes)),
    );
  const { downloadUrl } = await upload;
  return type === 'photo' ? withPlaceholder(downloadUrl, uri) : downloadUrl;
};

/** Uploads a photo or video to the user's files, and resolves to its public URL. */
export const uploadFile = (request: UploadRequest) => whileAwake(() => store(request));
