import type { PickedStore } from '@/api/models/discovery';
import type { ProfileItem } from '@/api/models/records';
import { kPrivateEmailPlaceholder } from '@/domain/constants';
import type { Profile } from '@/domain/profile/Profile';
import type { Store } from '@/domain/show/Store';
import { timestampFromDate } from './timestampFromDate';

/** A public list must not expose e-mail addresses, even if the API sends them. */
const withoutEmail = (profile: ProfileItem): Profile => ({
  ...profile,
  email: kPrivateEmailPlaceholder,
  createdAt: timestampFromDate(profile.createdAt),
});

export const apiServerOurPicksForYouToStoreFront = ({ upcomingShow, ...store }: PickedStore) =>
  ({
    ...store,
    createdAt: timestampFromDate(store.createdAt),
    lastLiveStreamDate: timestampFromDate(store.lastLiveStreamDate),
    profile: withoutEmail(store.profile),
    upcomingShow: upcomingShow
      ? {
          ...upcomingShow,
          user: withoutEmail(upcomingShow.user),
          createdAt: timestampFromDate(upcomingShow.createdAt),
          updatedAt: timestampFromDate(upcomingShow.updatedAt),
          startsAt: timestampFromDate(upcomingShow.startsAt),
        }
      : undefined,
  }) as Store;
