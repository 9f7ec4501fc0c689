import { combineLatest, map } from 'rxjs';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { sellerLatestUpcomingShows$ } from '@/services/shows/sellerLatestUpcomingShows$';
import { sellerPublicActiveLiveShow$ } from '@/services/shows/sellerPublicActiveLiveShow$';

/** The seller's public live show, or else the next upcoming one. */
export const useLiveShowOrAvailableUpcomingShow = (sellerId: string) =>
  useLocalObservable(
    () =>
      combineLatest([sellerPublicActiveLiveShow$(sellerId), sellerLatestUpcomingShows$(sellerId, 1)]).pipe(
        map(([live, [next]]) => {
          if (live) return CurrentShow.LiveShow.create(live);
          return next && CurrentShow.UpcomingShow.create(next);
        }),
      ),
    [sellerId],
  );
