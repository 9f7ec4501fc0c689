import { withTimeout } from '@/api/runtime';
import { makeDebug } from '@/services/debug';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import type { CompressionSettings } from '@/services/media/compressVideoFile';
import { uploadToS3PreSignedUrl } from '@/services/uploads/uploadToS3PreSignedUrl';
import { changeMedia, deleteMedia, updateMedia } from './clipsApi';

const debug = makeDebug('clip-upload');

/** The service's file category for each kind of file. */
const categories = { clip: 'clips', image: 'generic' };
type Kind = keyof typeof categories;

interface FileToSend {
  kind: Kind;
  localFileUri: string;
  fileName: string;
  contentType: string;
  /** The data that the service stores with the file. */
  metaData: object;
  /** How to compress a video before the upload. */
  compression?: CompressionSettings;
}

/** Clips whose upload failed, with their local file, until they are deleted: the file may have arrived anyway. */
const unconfirmed = new Map<string, string>();
const takeBack = (id: string, localFileUri: string) => {
  unconfirmed.set(id, localFileUri);
  deleteMedia(id)
    .then(() => unconfirmed.delete(id))
    .catch(onErrorIgnore);
};

/** Registers a file with the clips service, uploads it and marks it as uploaded. Resolves to the service's record. */
export const sendToClipsService = async <Item extends { metaIdentifier: string; metaData: object }>({
  kind,
  fileName,
  metaData,
  ...file
}: FileToSend): Promise<Item> => {
  const fileMeta = { fileCategory: categories[kind] };
  const response = await changeMedia('/upload', { fileName, fileMeta, metaData });
  // The connection works again: delete the clips of earlier attempts, which would be duplicates of this one.
  for (const [earlier, uri] of unconfirmed) if (uri === file.localFileUri) takeBack(earlier, uri);
  const announced: { uploadFileUrl: string } & Record<Kind, Item> = await withTimeout(() => response.json());
  const item = announced[kind];
  const id = item.metaIdentifier;
  try {
    await uploadToS3PreSignedUrl({ ...file, preSignedUrl: announced.uploadFileUrl, filename: fileName });
  } catch (failure) {
    // Without its file the clip would be a black tile in the seller's list. Don't wait for the deletion: without a
    // connection it's only done when the seller tries again.
    if (kind === 'clip') takeBack(id, file.localFileUri);
    throw failure;
  }
  // The file is stored even if this fails.
  await updateMedia(id, { ...item.metaData, id, status: 'uploaded' }).catch((failure) => {
    debug.error('failed to mark a file as uploaded: %s', failure);
    onErrorAlert(failure);
  });
  return item;
};
