import { docDataWithIdOrNull } from '@/services/cloud';
import { useObservable } from '@/services/observables/useObservable';
import { liveStreamDoc } from '@/services/shows/showDocuments';

/** A show that is or was on air; null when it is gone. Waits in the nearest Suspense. */
export const useLiveStreamDocument = (id: string) =>
  useObservable(() => docDataWithIdOrNull(liveStreamDoc(id)), `live-stream-${id}`);
