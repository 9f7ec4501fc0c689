import type { ReactNode } from 'react';
import { useSellerProfileWithAvailableShow } from '@/appComponents/avatars/useSellerProfileWithAvailableShow';
import { useStore } from '@/appComponents/currentShow/useStore';
import { isStored } from '@/domain/basics/isStored';
import { ProfileUserType } from '@/domain/enums/users';
import type { Profile } from '@/domain/profile/Profile';
import type { CurrentShowOf } from '@/domain/show/CurrentShow';
import type { Store } from '@/domain/show/Store';

interface DecoratedUser {
  /** What the user has to show now. */
  show?: CurrentShowOf<'liveShow' | 'upcomingShow'>;
  avatarType?: 'live' | 'upcomingShow';
  /** As it is now; nothing once the user is gone. */
  profile?: Profile;
  store?: Store;
}
export interface DecoratedUserCellProps {
  profile: Profile;
  children: (user: DecoratedUser) => ReactNode;
}

const avatarTypes = { liveShow: 'live', upcomingShow: 'upcomingShow' } as const;

/** Hands a cell all that there is to say of its user. */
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
