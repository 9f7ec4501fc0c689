import { combineLatest, map, type Observable, of, switchMap } from 'rxjs';
import type { Profile } from '@/domain/profile/Profile';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { sellerLiveStreamObservable } from '@/services/shows/sellerLiveStreamObservable';
import { sellerNextUpcomingShowNotOverTime } from '@/services/shows/sellerNextUpcomingShowNotOverTime';
import { storeQuery$ } from '@/services/shows/storeQuery$';

/** The seller's live show, or else the next upcoming one, or else the seller's own show case page. */
export const fromSeller$ = (seller: Profile): Observable<CurrentShow> =>
  combineLatest([sellerLiveStreamObservable(seller.id), sellerNextUpcomingShowNotOverTime(seller.id)]).pipe(
    switchMap(([liveStream, upcomingShow]): Observable<CurrentShow> => {
      if (liveStream) return of(CurrentShow.LiveShow.create(liveStream));
      if (upcomingShow) return of(CurrentShow.UpcomingShow.create(upcomingShow));
      return storeQuery$(seller.id).pipe(map((store) => CurrentShow.Seller.create(seller, store)));
    }),
  );

export const fromSellerWithReelOnly$ = (seller: Profile) =>
  storeQuery$(seller.id).pipe(map((store) => CurrentShow.Seller.create(seller, store, { reelOnly: true })));
