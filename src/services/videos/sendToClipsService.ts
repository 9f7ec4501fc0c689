import { inTime } from '@/api/runtime';
import { makeDebug } from '@/services/debug';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import type { CompressionSettings } from '@/services/media/compressVideoFile';
import { uploadToS3PreSignedUrl } from '@/services/uploads/uploadToS3PreSignedUrl';
import { changeMedia, deleteMedia, updateMedia } from './clipsApi';

const debug = makeDebug('clip-upload');

/** How the service files what it calls by these names. */
const categories = { clip: 'clips', image: 'generic' };
type Kind = keyof typeof categories;

interface FileToSend {
  kind: Kind;
  localFileUri: string;
  fileName: string;
  contentType: string;
  /** What the service keeps with the file. */
  metaData: object;
  /** Of a video, before it is sent. */
  compression?: CompressionSettings;
}

/** Clips whose file got no answer, with that file, until they are deleted: it may have arrived all the same. */
const unanswered = new Map<string, string>();
const takeBack = (id: string, localFileUri: string) => {
  unanswered.set(id, localFileUri);
  deleteMedia(id)
    .then(() => unanswered.delete(id))
    .catch(onErrorIgnore);
};

/** Announces a file to the clips service, sends it and marks it as sent. Answers the service's record of the file. */
export const sendToClipsService = async <Item extends { metaIdentifier: string; metaData: object }>({
  kind,
  fileName,
  metaData,
  ...file
}: FileToSend): Promise<Item> => {
  const fileMeta = { fileCategory: categories[kind] };
  const answer = await changeMedia('/upload', { fileName, fileMeta, metaData });
  // The line is back: what an earlier try has left would stand beside this clip.
  for (const [earlier, film] of unanswered) if (film === file.localFileUri) takeBack(earlier, film);
  const announced: { uploadFileUrl: string } & Record<Kind, Item> = await inTime(() => answer.json());
  const item = announced[kind];
  const id = item.metaIdentifier;
  try {
    await uploadToS3PreSignedUrl({ ...file, preSignedUrl: announced.uploadFileUrl, filename: fileName });
  } catch (failure) {
    // Without its file it would stand among the seller's clips as a black tile. After a lost connection the
    // deletion waits for the next one, and the seller must not.
    if (kind === 'clip') takeBack(id, file.localFileUri);
    throw failure;
  }
  // The file is there also without this mark.
  await updateMedia(id, { ...item.metaData, id, status: 'uploaded' }).catch((failure) => {
    debug.error('failed to mark a file as uploaded: %s', failure);
    onErrorAlert(failure);
  });
  return item;
};
