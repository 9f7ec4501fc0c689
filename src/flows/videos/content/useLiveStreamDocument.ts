import { docDataWithIdOrNull } from '@/services/cloud';
import { useObservable } from '@/services/observables/useObservable';
import { liveStreamDoc } from '@/services/shows/showDocuments';

/** A live or past show, or null if it no longer exists. Suspends until it has loaded. */
export const useLiveStreamDocument = (id: string) =>
  useObservable(() => docDataWithIdOrNull(liveStreamDoc(id)), `live-stream-${id}`);
