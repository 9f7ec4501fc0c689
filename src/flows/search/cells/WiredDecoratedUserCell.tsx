import type { ReactNode } from 'react';
import { useSellerProfileWithAvailableShow } from '@/appComponents/avatars/useSellerProfileWithAvailableShow';
import { useStore } from '@/appComponents/currentShow/useStore';
import { isStored } from '@/domain/basics/isStored';
import { ProfileUserType } from '@/domain/enums/users';
import type { Profile } from '@/domain/profile/Profile';
import type { CurrentShowOf } from '@/domain/show/CurrentShow';
import type { Store } from '@/domain/show/Store';

interface DecoratedUser {
  /** The user's live or next show. */
  show?: CurrentShowOf<'liveShow' | 'upcomingShow'>;
  avatarType?: 'live' | 'upcomingShow';
  /** The current profile; undefined if the user no longer exists. */
  profile?: Profile;
  store?: Store;
}
export interface DecoratedUserCellProps {
  profile: Profile;
  children: (user: DecoratedUser) => ReactNode;
}

const avatarTypes = { liveShow: 'live', upcomingShow: 'upcomingShow' } as const;

/** Loads a user's current profile, store and show, and passes them to `children`. */
export const WiredDecoratedUserCell = ({ profile: given, children }: DecoratedUserCellProps) => {
  const { profile, show } = useSellerProfileWithAvailableShow(given.id, given);
  const existing = profile && isStored(profile) ? profile : undefined;
  const { id, userType } = existing ?? given;
  const store = useStore(userType === ProfileUserType.normal ? undefined : id, null);
  return children({
    show,
    avatarType: show && avatarTypes[show.type],
    profile: existing,
    store: store ?? undefined,
  });
};
