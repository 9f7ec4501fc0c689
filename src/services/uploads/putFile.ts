import { putBody } from './putBody';

export interface FileToPut {
  preSignedUrl: string;
  localFileUri: string;
  contentType: string;
  filename: string;
}

/** Answers whether the file was stored. Named by its address, it is read from disk while it is sent. */
export const putFile = (file: FileToPut) =>
  putBody(file, {
    uri: file.localFileUri,
    type: file.contentType,
    name: file.filename,
  } as unknown as Blob);
