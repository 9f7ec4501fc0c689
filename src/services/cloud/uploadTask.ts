import { Subject } from 'rxjs';
import type { UploadProgress, UploadTask } from './cloud';

interface Upload {
  done: Promise<{ downloadUrl: string }>;
  cancel(): void;
}

export const createUploadTask = (
  start: (report: (progress: UploadProgress) => void) => Upload,
): UploadTask => {
  const progress$ = new Subject<UploadProgress>();
  const { done, cancel } = start((progress) => progress$.next(progress));
  return Object.assign(done, {
    cancel,
    onProgress: (listener: (progress: UploadProgress) => void) => {
      const subscription = progress$.subscribe(listener);
      return () => subscription.unsubscribe();
    },
  });
};
