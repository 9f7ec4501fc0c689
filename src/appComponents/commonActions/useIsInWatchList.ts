import { memorize } from '@/services/observables/memorize';
import { useObservable } from '@/services/observables/useObservable';
import { existsForMe$ } from './existsForMe$';
import { watchListDoc } from './watchList';

const isInWatchList$ = memorize((upcomingShowId: string) =>
  existsForMe$((me) => watchListDoc(me, upcomingShowId)),
);

/** Returns false until the answer has loaded. */
export const useIsInWatchList = (upcomingShowId: string) =>
  useObservable(isInWatchList$(upcomingShowId), `is-upcoming-show-${upcomingShowId}-in-watchlist`, false);
