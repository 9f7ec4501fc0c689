import { firstValueFrom } from 'rxjs';
import type { ProfileRouteParams } from '@/components/navigation/routes';
import { ShowPermission } from '@/domain/enums/shows';
import { isSeller } from '@/domain/profile/isSeller';
import type { Profile } from '@/domain/profile/Profile';
import { SpecialUrlCode } from '@/domain/SpecialUrlCode';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { userProfile$ } from '@/services/profiles/userProfile$';
import { sellerLatestLiveStreamQuery } from '@/services/shows/sellerLiveStreamObservable';
import { isFollowing$ } from './isFollowing$';

/** A page of the root stack: push it with `StackActions.push(type, params)`. */
export interface ProfileDestination {
  type: 'sellerProfile' | 'userProfile' | 'profile' | 'showcase';
  profile: Profile;
  params: object;
}
export interface UserProfileHandlerOptions extends Omit<ProfileRouteParams, 'title'> {
  handle: (destination: ProfileDestination) => unknown;
  title?: string | ((profile: Profile) => string);
  /** True opens a show for followers without checking whether the signed-in user is one. */
  isFollowing?: boolean;
  /** What to open for a seller; `show` by default. */
  target?: 'profile' | 'show';
  params?: object;
}
type Place = [type: ProfileDestination['type'], address: object];

const pageOf = (profile: Profile, uid: string): Place => {
  if (isSeller(profile) && profile.urlCode) return ['sellerProfile', { sellerUrlCode: profile.urlCode }];
  return profile.username ? ['userProfile', { username: profile.username }] : ['profile', { uid }];
};
const roomOf = (urlCode: string): Place => ['showcase', { urlCode }];

const openLiveShowOf = async (sellerId: string, isFollower = false) => {
  const running = sellerLatestLiveStreamQuery(sellerId).where('primary.status.initialized', '==', true);
  const [live] = (await running.get()).docs;
  const { permission } = live?.data() ?? {};
  if (!live || permission === ShowPermission.None) return undefined;
  const isOpen =
    !permission ||
    permission === ShowPermission.All ||
    (permission === ShowPermission.Follower && isFollower) ||
    (await firstValueFrom(isFollowing$(sellerId)));
  return isOpen ? live.id : undefined;
};

/** The seller's live show, or else their show case page; the profile if the user doesn't sell any more. */
const placeOfSeller = async ({ id }: Profile, isFollower?: boolean): Promise<Place> => {
  try {
    const liveStreamId = await openLiveShowOf(id, isFollower);
    if (liveStreamId) return roomOf(SpecialUrlCode.liveShow(liveStreamId));
    const profile = await firstValueFrom(userProfile$(id));
    if (!isSeller(profile)) return pageOf(profile, id);
  } catch (failure) {
    onErrorIgnore(failure);
  }
  return roomOf(SpecialUrlCode.profile(id));
};

/** Returns a function that decides where a tap on a user leads, and passes the destination to `handle`. */
export const useUserProfileHandlerFactory = ({
  handle,
  title,
  isFollowing,
  target,
  params,
  ...routeParams
}: UserProfileHandlerOptions) =>
  usePersistFn(async (profile: Profile | null | undefined, extraParams?: object) => {
    if (!profile) return;
    const [type, address] =
      target === 'profile' || !isSeller(profile)
        ? pageOf(profile, profile.id)
        : await placeOfSeller(profile, isFollowing);
    const shownTitle = typeof title === 'function' ? title(profile) : title;
    await handle({
      type,
      profile,
      params: { ...address, title: shownTitle, ...routeParams, ...params, ...extraParams },
    });
  });
