import { openLocalFile } from '@/services/uploads/localFile';

/** A video's file name and content type for the upload. A browser's blob URL has neither, but the blob has its type. */
export const describeVideoFile = async (localFileUri: string) => {
  const fileName = localFileUri.slice(localFileUri.lastIndexOf('/') + 1);
  const { kind } = await openLocalFile(localFileUri);
  return kind
    ? { fileName: `${fileName}.${kind === 'quicktime' ? 'mov' : kind}`, contentType: `video/${kind}` }
    : { fileName, contentType: /\.mov/i.test(fileName) ? 'video/quicktime' : 'video/mp4' };
};
