import { map } from 'rxjs';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { TimerStatus, TimerType } from '@/domain/enums/shows';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import type { ShowTimer } from '@/domain/show/ShowTimer';
import { showInfo } from '@/domain/show/showInfo';
import { collectionDataWithId } from '@/services/cloud';
import { useObservable } from '@/services/observables/useObservable';
import { liveStreamDoc, upcomingShowDoc } from '@/services/shows/showDocuments';

const runningTimer$ = (show: CurrentShow) => {
  const showDoc = show.type === 'liveShow' ? liveStreamDoc : upcomingShowDoc;
  return collectionDataWithId(
    showDoc(showInfo(show).identifier)
      .collection<ShowTimer>('timers')
      .where('status', '==', TimerStatus.RUNNING)
      .where('type', '==', TimerType.DATE_TIME)
      .limit(1),
  ).pipe(map(([timer]) => timer ?? null));
};

/** Returns the show's timer, unless it is over by the time of this render. Suspends while loading. */
export const useTimerData = () => {
  const show = useCurrentShow();
  const timer = useObservable(() => runningTimer$(show), `showTimer-${showInfo(show).identifier}`);
  return timer && timer.maxDate.seconds >= Math.floor(Date.now() / 1000) ? timer : undefined;
};
