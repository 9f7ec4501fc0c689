import type { ProfileItem } from '@/api/models/records';
import type { AccountItem, FollowItem } from '@/api/models/search';
import { kPrivateEmailPlaceholder } from '@/domain/constants';
import type { Profile } from '@/domain/profile/Profile';
import { timestampFromDate } from './timestampFromDate';

/** Only a profile without the `email` field gets the placeholder. An empty e-mail address stays empty. */
export const profileItemToProfile = (profile: ProfileItem): Profile => ({
  ...profile,
  email: 'email' in profile ? profile.email : kPrivateEmailPlaceholder,
  createdAt: timestampFromDate(profile.createdAt),
});

export const profileFollowerItemToProfile = (follower: FollowItem) => profileItemToProfile(follower);

/** Unlike in other profiles, the dates stay unconverted, and the ids of the current shows are included. */
export const accountItemToProfile = ({ liveStreamId, upcomingShowId, ...account }: AccountItem) => ({
  ...account,
  liveStreamId,
  upcomingShowId,
});
