import type * as Sdk from 'firebase/storage';
import type { Cloud, FileMetadata } from '@/services/cloud/cloud';
import { createUploadTask } from '@/services/cloud/uploadTask';

/** Uploads the file with a local URI, which only the phone app's SDK can. */
export type PutFile = (
  ref: Sdk.StorageReference,
  localUri: string,
  metadata?: FileMetadata,
) => Sdk.UploadTask;

/** In minutes. An upload may go this long without progress, as Android's SDK reports it in steps of up to 32 MB. */
const PHONE_TIMEOUT = 10;

export const createFirebaseFiles = (
  sdk: typeof Sdk,
  getStorage: () => Sdk.FirebaseStorage,
  putFile: PutFile,
): Cloud['storage'] => ({
  ref: (path) => {
    const ref = sdk.ref(getStorage(), path);
    const follow = (upload: Sdk.UploadTask, timeout?: number) =>
      createUploadTask((report) => {
        upload.on('state_changed', ({ bytesTransferred, totalBytes }) =>
          report({ bytesTransferred, totalBytes }),
        );
        const finish = async () => {
          await upload;
          return { downloadUrl: await sdk.getDownloadURL(ref) };
        };
        return { done: finish(), cancel: () => void upload.cancel() };
      }, timeout);
    return {
      put: (file, metadata) => follow(sdk.uploadBytesResumable(ref, file, metadata)),
      putFile: (localUri, metadata) => follow(putFile(ref, localUri, metadata), PHONE_TIMEOUT),
    };
  },
});
