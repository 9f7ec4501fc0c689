import { combineLatest, map, type Observable, startWith, switchMap } from 'rxjs';
import { fromSellerWithReelOnly$ } from '@/appComponents/currentShow/fromSeller$';
import type { Profile } from '@/domain/profile/Profile';
import { type AnyShow, sellerToAnyShow } from '@/domain/show/AnyShow';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { endOnFailure, sellerLiveShows$, sellerUpcomingShows$ } from './sellerShowSources';

/** The store's reel, unless it is shown among the clips. */
const reel$ = (profile: Profile): Observable<AnyShow[]> =>
  fromSellerWithReelOnly$(profile).pipe(
    map((show) =>
      show.store.evergreenVideo && !featureFlags.includeStoreReelInClipsTabOfProfile
        ? [sellerToAnyShow(show)]
        : [],
    ),
  );

/** A seller's live shows, store reel and upcoming shows. Each value of `restart$` reloads them. */
export const shows$ = (profile: Profile, restart$: Observable<number>): Observable<AnyShow[]> =>
  restart$.pipe(
    switchMap(() =>
      combineLatest([
        sellerLiveShows$(profile.id).pipe(startWith([])),
        reel$(profile).pipe(startWith([]), endOnFailure),
        sellerUpcomingShows$(profile.id).pipe(startWith([])),
      ]),
    ),
    map((lists) => lists.flat()),
  );
