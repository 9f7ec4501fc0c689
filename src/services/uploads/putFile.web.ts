import type * as Native from './putFile';

export const putFile: typeof Native.putFile = async ({ preSignedUrl, localFileUri, contentType }) => {
  try {
    const body = await (await fetch(localFileUri)).blob();
    return (await fetch(preSignedUrl, { method: 'PUT', headers: { 'Content-Type': contentType }, body })).ok;
  } catch {
    return false;
  }
};
