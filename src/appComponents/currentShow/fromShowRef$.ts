import { combineLatest, map, type Observable } from 'rxjs';
import { assertNever } from '@/domain/basics/assertNever';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { ShowRef } from '@/domain/show/ShowRef';
import { userProfile$ } from '@/services/profiles/userProfile$';
import { storeQuery$ } from '@/services/shows/storeQuery$';
import { fromEvent$, fromLiveShow$, fromPromotion$, fromReplay$, fromUpcomingShow$ } from './showStreams';
import { upcomingShowToLiveStream } from './upcomingShowToLiveStream';

const follow = (ref: ShowRef): Observable<CurrentShow> => {
  switch (ref.type) {
    case 'liveShow':
      return fromLiveShow$(ref.liveStreamId);
    case 'replay':
      return fromReplay$(ref.liveStreamId);
    case 'upcomingShow':
      return fromUpcomingShow$(ref.upcomingShowId);
    case 'event':
      return fromEvent$(ref.eventId);
    case 'promotion':
      return fromPromotion$(ref.promotionId);
    case 'seller':
      return combineLatest([userProfile$(ref.sellerId), storeQuery$(ref.sellerId)]).pipe(
        map(([seller, store]) => CurrentShow.Seller.create(seller, store)),
      );
    default:
      return assertNever(ref);
  }
};

export const fromShowRef$ = (ref: ShowRef) => follow(ref).pipe(upcomingShowToLiveStream);

/** Emits the latest version of a show after each change. */
export const fromShow$ = (show: CurrentShow) => fromShowRef$(CurrentShow.toShowRef(show));
