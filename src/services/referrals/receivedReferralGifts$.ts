import { map } from 'rxjs';
import type { SentReferralGift } from '@/domain/referral/referralGifts';
import { unclaimedGifts } from '@/domain/referral/referralGifts';
import { cloud, collectionDataWithId } from '@/services/cloud';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';

const giftsOf = (uid: string) =>
  collectionDataWithId(
    cloud.firestore().collection<SentReferralGift>('sentReferralGifts').where('receiverId', '==', uid),
  );

/** The signed-in user's gifts that have not been claimed, the latest expiry first. */
export const receivedReferralGifts$ = skipForUnauthenticatedUsers(
  (uid) => giftsOf(uid).pipe(map(unclaimedGifts)),
  [],
);

const latestGift$ = receivedReferralGifts$.pipe(
  map(([gift]) => (gift && gift.expiredAt.toMillis() > Date.now() ? gift : undefined)),
);

/** The first gift of the list, unless it had already expired when the list arrived. */
export const useWiredReceivedLatestReferralGift = () => useLocalObservable(() => latestGift$, []);
