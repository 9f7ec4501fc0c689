import { fromEvent, map } from 'rxjs';
import { stillness$ } from '@/services/async/stillness$';

interface Destination {
  preSignedUrl: string;
  contentType: string;
}

/** Resolves to whether the upload has succeeded. */
export const putBody = ({ preSignedUrl, contentType }: Destination, body: Blob) =>
  new Promise<boolean>((resolve) => {
    const request = new XMLHttpRequest();
    const progress$ = fromEvent<ProgressEvent>(request.upload, 'progress').pipe(map(({ loaded }) => loaded));
    const watch = stillness$(progress$).subscribe(() => request.abort());
    request.open('PUT', preSignedUrl);
    request.setRequestHeader('Content-Type', contentType);
    request.onloadend = () => {
      watch.unsubscribe();
      resolve(request.status >= 200 && request.status < 300);
    };
    request.send(body);
  });
