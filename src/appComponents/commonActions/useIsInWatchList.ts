import { memorize } from '@/services/observables/memorize';
import { useObservable } from '@/services/observables/useObservable';
import { isMine$ } from './isMine$';
import { watchListDoc } from './watchList';

const isInWatchList$ = memorize((upcomingShowId: string) =>
  isMine$((me) => watchListDoc(me, upcomingShowId)),
);

/** False until it is known. */
export const useIsInWatchList = (upcomingShowId: string) =>
  useObservable(isInWatchList$(upcomingShowId), `is-upcoming-show-${upcomingShowId}-in-watchlist`, false);
