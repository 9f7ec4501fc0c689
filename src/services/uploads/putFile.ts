export interface FileToPut {
  preSignedUrl: string;
  localFileUri: string;
  contentType: string;
  filename: string;
}

/** Answers whether the file was stored. Named by its address, it is read from disk while it is sent. */
export const putFile = ({ preSignedUrl, localFileUri, contentType, filename }: FileToPut) =>
  new Promise<boolean>((resolve) => {
    const request = new XMLHttpRequest();
    request.open('PUT', preSignedUrl);
    request.setRequestHeader('Content-Type', contentType);
    request.onloadend = () => resolve(request.status >= 200 && request.status < 300);
    request.send({ uri: localFileUri, type: contentType, name: filename } as unknown as Blob);
  });
