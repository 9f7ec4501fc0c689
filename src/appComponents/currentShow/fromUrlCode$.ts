import { combineLatest, defer, map, type Observable, of, shareReplay, switchMap, throwError } from 'rxjs';
import { assertNever } from '@/domain/basics/assertNever';
import type { Profile } from '@/domain/profile/Profile';
import { DecodedSpecialUrlCode, SpecialUrlCode } from '@/domain/SpecialUrlCode';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { collectionDataWithId, docDataWithId } from '@/services/cloud';
import { memorize } from '@/services/observables/memorize';
import { userProfile$ } from '@/services/profiles/userProfile$';
import { userProfileDoc } from '@/services/profiles/userProfileDoc';
import { eventShowQuery } from '@/services/shows/showDocuments';
import { eventShowCodeQuery, profileCodeQuery } from '@/services/shows/urlCodeQueries';
import { fromSeller$, fromSellerWithReelOnly$ } from './fromSeller$';
import { fromEvent$, fromLiveShow$, fromPromotion$, fromReplay$, fromUpcomingShow$ } from './showStreams';
import { upcomingShowToLiveStream } from './upcomingShowToLiveStream';

export const profileFromUrlCode$ = memorize((code: string) =>
  defer(() =>
    SpecialUrlCode.isProfile(code)
      ? docDataWithId(userProfileDoc(DecodedSpecialUrlCode.decodeProfile(code).profileId))
      : collectionDataWithId(profileCodeQuery(code)).pipe(map(([profile]) => profile)),
  ).pipe(shareReplay(1)),
);

export const eventFromUrlCode$ = memorize((code: string) =>
  defer(() =>
    SpecialUrlCode.isEvent(code)
      ? docDataWithId(eventShowQuery(DecodedSpecialUrlCode.decodeEvent(code).eventId))
      : collectionDataWithId(eventShowCodeQuery(code)).pipe(map(([event]) => event)),
  ).pipe(shareReplay(1)),
);

type SellerToShow = (seller: Profile) => Observable<CurrentShow>;

const fromSpecialUrlCode$ = (code: string, sellerToShow: SellerToShow): Observable<CurrentShow> => {
  const decoded = DecodedSpecialUrlCode.decodeCurrentShowSpecialUrlCode(code);
  switch (decoded.type) {
    case 'liveShow':
      return fromLiveShow$(decoded.liveShowId);
    case 'replay':
      return fromReplay$(decoded.liveShowId);
    case 'upcomingShow':
      return fromUpcomingShow$(decoded.upcomingShowId);
    case 'event':
      return fromEvent$(decoded.eventId);
    case 'promotion':
      return fromPromotion$(decoded.promotionId);
    case 'profile':
      return userProfile$(decoded.profileId).pipe(switchMap(sellerToShow));
    default:
      return assertNever(decoded);
  }
};

const CODE_NOT_EXIST = 'CODE_NOT_EXIST';
const codeNotExist = (code: string) =>
  Object.assign(new Error(`${code} doesn't not exist on our record`), { name: CODE_NOT_EXIST });

export const isCodeNotExist = (failure: unknown) =>
  failure instanceof Error && failure.name === CODE_NOT_EXIST;

const sellerOrEventFromUrlCode$ = (code: string, sellerToShow: SellerToShow): Observable<CurrentShow> =>
  combineLatest([profileFromUrlCode$(code), eventFromUrlCode$(code)]).pipe(
    switchMap(([profile, event]) => {
      if (event) return of(CurrentShow.Event.create(event));
      return profile ? sellerToShow(profile) : throwError(() => codeNotExist(code));
    }),
  );

/** The show behind a URL code. Fails with an error named "CODE_NOT_EXIST" if no seller and no event has this code. */
export const fromUrlCode$ = memorize((markedCode: string): Observable<CurrentShow> => {
  const code = SpecialUrlCode.urlCodeWithReelOnlyRemoved(markedCode);
  const sellerToShow = SpecialUrlCode.isUrlCodeWithReelOnly(markedCode)
    ? fromSellerWithReelOnly$
    : fromSeller$;
  const follow = SpecialUrlCode.isCurrentShowSpecialUrlCode(code)
    ? fromSpecialUrlCode$
    : sellerOrEventFromUrlCode$;
  return defer(() => follow(code, sellerToShow)).pipe(upcomingShowToLiveStream);
});
