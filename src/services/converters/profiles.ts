import type { ProfileItem } from '@/api/models/records';
import type { AccountItem, FollowItem } from '@/api/models/search';
import { kPrivateEmailPlaceholder } from '@/domain/constants';
import type { Profile } from '@/domain/profile/Profile';
import { timestampFromDate } from './timestampFromDate';

/** Only a profile without the field gets the placeholder: an empty address is an answer. */
export const profileItemToProfile = (profile: ProfileItem): Profile => ({
  ...profile,
  email: 'email' in profile ? profile.email : kPrivateEmailPlaceholder,
  createdAt: timestampFromDate(profile.createdAt),
});

export const profileFollowerItemToProfile = (follower: FollowItem) => profileItemToProfile(follower);

/** An account keeps its dates as they came, and says what it has on air. */
export const accountItemToProfile = ({ liveStreamId, upcomingShowId, ...account }: AccountItem) => ({
  ...account,
  liveStreamId,
  upcomingShowId,
});
