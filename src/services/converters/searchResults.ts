import type {
  LiveStreamItem,
  LiveStreamUser as LiveStreamUserItem,
  ProfileItem,
  UpcomingShowItem,
  WireDate,
} from '@/api/models/records';
import type { OpenRecord } from '@/api/operation';
import type { LiveStream, LiveStreamUser } from '@/domain/show/LiveStream';
import type { Store } from '@/domain/show/Store';
import { profileItemToProfile } from './profiles';
import { apiServerUpcomingShowToUpcomingShow } from './shows';
import { timestampFromDate } from './timestampFromDate';

export const upcomingShowItemConverted = apiServerUpcomingShowToUpcomingShow;

/** Picks only the fields that the show's document has: the search index returns more. */
export const liveStreamUserConverted = (user: LiveStreamUserItem | null | undefined) =>
  user
    ? ({
        userId: user.userId,
        profile: profileItemToProfile(user.profile),
        device: user.device,
        lastConnect: timestampFromDate(user.lastConnect),
        status: user.status,
      } as LiveStreamUser)
    : undefined;

export const liveStreamItemConverted = (stream: LiveStreamItem) =>
  ({
    ...stream,
    primary: liveStreamUserConverted(stream.primary),
    secondary: liveStreamUserConverted(stream.secondary),
    upcomingShow: stream.upcomingShow ? upcomingShowItemConverted(stream.upcomingShow) : undefined,
    startedAt: timestampFromDate(stream.startedAt),
    createdAt: timestampFromDate(stream.createdAt),
    disconnectedAt: timestampFromDate(stream.disconnectedAt),
  }) as LiveStream;

interface StorefrontItem extends OpenRecord {
  id: string;
  createdAt?: WireDate;
  profile?: ProfileItem | null;
  liveStream?: LiveStreamItem | null;
  upcomingShow?: UpcomingShowItem | null;
}

/** `owner` is the profile for stores without a `profile` field. */
export const storefrontItemConverted = (store: StorefrontItem, owner?: ProfileItem) => {
  const profile = 'profile' in store ? store.profile : owner;
  return {
    ...store,
    createdAt: timestampFromDate(store.createdAt),
    profile: profile ? profileItemToProfile(profile) : undefined,
    liveStream: store.liveStream ? liveStreamItemConverted(store.liveStream) : undefined,
    upcomingShow: store.upcomingShow ? upcomingShowItemConverted(store.upcomingShow) : undefined,
  } as Store;
};
