import { combineLatest, map } from 'rxjs';
import type { Profile } from '@/domain/profile/Profile';
import { cloud, collectionDataWithId, docDataWithIdOrNull } from '@/services/cloud';
import { userPrivateProfileDoc } from '@/services/profiles/userPrivateProfileDoc';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';

interface Referral {
  referrerUserId?: string;
  referrerUserProfile?: Partial<Profile>;
}

const refererOf = (uid: string) => {
  const stats$ = docDataWithIdOrNull(cloud.firestore().collection<Referral>('userStats').doc(uid));
  const inviters = userPrivateProfileDoc(uid).collection<Profile>('invitedBy').limit(1);
  return combineLatest([stats$, collectionDataWithId(inviters)]).pipe(
    map(([stats, [inviter]]): Profile | null =>
      stats?.referrerUserId ? { id: stats.referrerUserId, ...stats.referrerUserProfile } : (inviter ?? null),
    ),
  );
};

/** Who invited the signed-in user; null when nobody did. */
export const myReferer$ = skipForUnauthenticatedUsers(refererOf, null);
