import { useMemo } from 'react';
import { distinctUntilChanged, map, type Observable, of, switchMap } from 'rxjs';
import { isSeller as isSellerProfile } from '@/domain/profile/isSeller';
import type { Profile } from '@/domain/profile/Profile';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { useObservable } from '@/services/observables/useObservable';
import { userProfile$ } from '@/services/profiles/userProfile$';
import { useUserProfile } from '@/services/session/useUserProfile';
import { sellerLiveStreamObservable } from '@/services/shows/sellerLiveStreamObservable';
import { sellerNextUpcomingShowNotOverTime } from '@/services/shows/sellerNextUpcomingShowNotOverTime';

/** Emits the show that `showOf` finds; null while the user isn't a seller, which can change at any time. */
const whileSelling$ = <Show>(uid: string, showOf: (uid: string) => Observable<Show | null | undefined>) =>
  userProfile$(uid).pipe(
    map((profile) => !!profile && isSellerProfile(profile)),
    distinctUntilChanged(),
    switchMap((isSeller) => (isSeller ? showOf(uid) : of(null))),
    map((show) => show ?? null),
  );

/** A user's profile and, for a seller, the live show or else the next upcoming one. */
export const useSellerProfileWithAvailableShow = (uid: string, initialProfile?: Profile | null) => {
  const profile = useUserProfile(uid, initialProfile ?? null);
  const liveStream = useObservable(
    () => whileSelling$(uid, sellerLiveStreamObservable),
    `seller:${uid}:available-livestream`,
    null,
  );
  const upcomingShow = useObservable(
    () => whileSelling$(uid, sellerNextUpcomingShowNotOverTime),
    `seller:${uid}:available-upcoming-show`,
    null,
  );
  const show = useMemo(() => {
    if (liveStream) return CurrentShow.LiveShow.create(liveStream);
    return upcomingShow ? CurrentShow.UpcomingShow.create(upcomingShow) : undefined;
  }, [liveStream, upcomingShow]);
  return { profile, isSeller: !!profile && isSellerProfile(profile), liveStream, upcomingShow, show };
};
