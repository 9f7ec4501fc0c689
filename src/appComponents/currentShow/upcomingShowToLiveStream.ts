import { type Observable, type OperatorFunction, of, switchMap } from 'rxjs';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { fromLiveShow$ } from './showStreams';

/** Replaces an upcoming show by its live show as soon as there is one. */
export const upcomingShowToLiveStream: OperatorFunction<CurrentShow, CurrentShow> = switchMap(
  (show): Observable<CurrentShow> => {
    const liveStreamId = show.type === 'upcomingShow' && show.upcomingShow.liveStreamId;
    return liveStreamId ? fromLiveShow$(liveStreamId) : of(show);
  },
);
