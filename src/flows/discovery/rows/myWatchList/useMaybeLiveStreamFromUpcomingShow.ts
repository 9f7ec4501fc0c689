import { catchError, of, take } from 'rxjs';
import { fromLiveShow$ } from '@/appComponents/currentShow/showStreams';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useObservable } from '@/services/observables/useObservable';

const liveShow$ = (liveStreamId: string) =>
  fromLiveShow$(liveStreamId).pipe(
    take(1),
    catchError((failure) => {
      onErrorIgnore(failure);
      return of(null);
    }),
  );

/** The live show that an upcoming show has turned into; null if there is none, or until it has loaded. */
export const useMaybeLiveStreamFromUpcomingShow = (show: CurrentShow) => {
  const liveStreamId = show.type === 'upcomingShow' ? show.upcomingShow.liveStreamId : undefined;
  return useObservable(
    () => (liveStreamId ? liveShow$(liveStreamId) : of(null)),
    `live-show-of-upcoming:${liveStreamId ?? 'none'}`,
    null,
  );
};
