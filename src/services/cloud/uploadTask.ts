import { firstValueFrom, map, merge, Subject } from 'rxjs';
import { stillness$ } from '@/services/async/stillness$';
import { CloudError } from '@/wire/cloudError';
import type { UploadProgress, UploadTask } from './cloud';

interface Upload {
  done: Promise<{ downloadUrl: string }>;
  cancel(): void;
}

export const brokenOff = () => new CloudError('storage/retry-limit-exceeded', 'The upload broke off.');

/** Starts an upload, which fails after `timeout` minutes without progress. */
export const createUploadTask = (
  start: (report: (progress: UploadProgress) => void) => Upload,
  timeout?: number,
): UploadTask => {
  const progress$ = new Subject<UploadProgress>();
  const { done, cancel } = start((progress) => progress$.next(progress));
  const sent$ = progress$.pipe(map(({ bytesTransferred }) => bytesTransferred));
  const givenUp$ = stillness$(sent$, timeout).pipe(
    map((): never => {
      cancel();
      throw brokenOff();
    }),
  );
  return Object.assign(firstValueFrom(merge(done, givenUp$)), {
    cancel,
    onProgress: (listener: (progress: UploadProgress) => void) => {
      const subscription = progress$.subscribe(listener);
      return () => subscription.unsubscribe();
    },
  });
};
