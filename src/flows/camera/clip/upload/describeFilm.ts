import { openLocalFile } from '@/services/uploads/localFile';

/** The name and type under which a film is sent. A browser's blob address has neither: there it is the film's own type. */
export const describeFilm = async (localFileUri: string) => {
  const fileName = localFileUri.slice(localFileUri.lastIndexOf('/') + 1);
  const { kind } = await openLocalFile(localFileUri);
  return kind
    ? { fileName: `${fileName}.${kind === 'quicktime' ? 'mov' : kind}`, contentType: `video/${kind}` }
    : { fileName, contentType: /\.mov/i.test(fileName) ? 'video/quicktime' : 'video/mp4' };
};
