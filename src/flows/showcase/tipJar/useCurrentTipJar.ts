import { map, of } from 'rxjs';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import type { TipJar } from '@/domain/tips/TipJar';
import { collectionDataWithId } from '@/services/cloud';
import { useObservable } from '@/services/observables/useObservable';
import { liveStreamDoc } from '@/services/shows/showDocuments';

const tipJar$ = (liveStreamId: string) =>
  collectionDataWithId(liveStreamDoc(liveStreamId).collection<TipJar>('tips').limit(1)).pipe(
    map(([tipJar]) => tipJar ?? null),
  );

/** Null until it is known, and in any show but a live one. */
export const useCurrentTipJar = () => {
  const show = useCurrentShow();
  const liveStreamId = show.type === 'liveShow' ? show.liveStream.id : '';
  return useObservable(
    () => (liveStreamId ? tipJar$(liveStreamId) : of(null)),
    `${liveStreamId}-tipJar`,
    null,
  );
};
