import { putBody } from './putBody';

export interface FileToPut {
  preSignedUrl: string;
  localFileUri: string;
  contentType: string;
  filename: string;
}

/** Resolves to whether the file was stored. Passes only its URI, so that it's read from disk during the upload. */
export const putFile = (file: FileToPut) =>
  putBody(file, {
    uri: file.localFileUri,
    type: file.contentType,
    name: file.filename,
  } as unknown as Blob);
