import { map, of } from 'rxjs';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import type { TipJar } from '@/domain/tips/TipJar';
import { collectionDataWithId } from '@/services/cloud';
import { useObservable } from '@/services/observables/useObservable';
import { liveStreamDoc } from '@/services/shows/showDocuments';

export const tipJarsOf = (liveStreamId: string) => liveStreamDoc(liveStreamId).collection<TipJar>('tips');

const tipJar$ = (liveStreamId: string) =>
  collectionDataWithId(tipJarsOf(liveStreamId).limit(1)).pipe(map(([tipJar]) => tipJar ?? null));

/** The tip jar of the live show; null if there is none, until it has loaded, and in other kinds of shows. */
export const useCurrentTipJar = () => {
  const show = useCurrentShow();
  const liveStreamId = show.type === 'liveShow' ? show.liveStream.id : '';
  return useObservable(
    () => (liveStreamId ? tipJar$(liveStreamId) : of(null)),
    `${liveStreamId}-tipJar`,
    null,
  );
};
