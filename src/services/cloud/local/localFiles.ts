import type { Cloud, UploadProgress } from '@/services/cloud/cloud';
import { brokenOff, createUploadTask } from '@/services/cloud/uploadTask';
import { CloudError } from '@/wire/cloudError';
import { isId } from '@/wire/paths';

const refusals: Record<number, string> = { 401: 'storage/unauthenticated', 403: 'storage/unauthorized' };

interface UploadResponse {
  downloadUrl: string;
  error?: { message?: string };
}

const send = (request: XMLHttpRequest, file: Blob, report: (progress: UploadProgress) => void) =>
  new Promise<UploadResponse>((resolve, reject) => {
    request.upload.onprogress = ({ loaded, total }) =>
      report({ bytesTransferred: loaded, totalBytes: total });
    request.onabort = () => reject(cancelled());
    request.onerror = () => reject(brokenOff());
    request.onload = () => {
      const response = JSON.parse(request.responseText) as UploadResponse;
      if (request.status < 300) return resolve(response);
      const code = refusals[request.status] ?? 'storage/unknown';
      reject(new CloudError(code, response.error?.message ?? 'The file was refused.'));
    };
    request.send(file);
  });

const cancelled = () => new CloudError('storage/canceled', 'The upload was cancelled.');

/** Uploads files to the local backend by HTTP, as the signed-in user. */
export const createLocalFiles = (
  filesUrl: string,
  getIdToken: () => Promise<string | undefined>,
): Cloud['storage'] => ({
  ref: (path) => {
    const names = path.split('/').filter(Boolean);
    if (!names.every(isId))
      throw new CloudError('storage/invalid-argument', `Not the path of a file: ${path}`);

    const upload = (readFile: () => Promise<Blob>, contentType?: string) =>
      createUploadTask((report) => {
        const request = new XMLHttpRequest();
        let isCancelled = false;
        const run = async () => {
          const file = await readFile();
          const idToken = await getIdToken();
          if (isCancelled) throw cancelled();
          request.open('POST', `${filesUrl}/${names.map(encodeURIComponent).join('/')}`);
          if (idToken) request.setRequestHeader('Authorization', `Bearer ${idToken}`);
          const type = contentType || file.type;
          if (type) request.setRequestHeader('Content-Type', type);
          return send(request, file, report);
        };
        const cancel = () => {
          isCancelled = true;
          request.abort();
        };
        return { done: run(), cancel };
      });
    return {
      put: (file, metadata) => upload(async () => file, metadata?.contentType),
      putFile: (localUri, metadata) =>
        upload(async () => (await fetch(localUri)).blob(), metadata?.contentType),
    };
  },
});
