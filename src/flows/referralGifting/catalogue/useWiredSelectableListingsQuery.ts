import { map } from 'rxjs';
import type { ReferralGift } from '@/domain/referral/referralGifts';
import { isSelectableGift } from '@/domain/referral/referralGifts';
import { cloud, createObservableQuery, snapshotsToDataArrayWithId } from '@/services/cloud';
import { useStableRef } from '@/services/observables/useStableRef';

const selectableGiftsBy = (field: 'sortedAt' | 'updatedAt') =>
  createObservableQuery(
    cloud.firestore().collection<ReferralGift>('referralGifts').orderBy(field, 'desc'),
    map(({ docs }) => snapshotsToDataArrayWithId(docs).filter(isSelectableGift)),
  );

/** The gifts that can be chosen: `query` has them in the catalogue's order, `updateQuery` by their latest change. */
export const useWiredSelectableListingsQuery = () =>
  useStableRef(() => ({ query: selectableGiftsBy('sortedAt'), updateQuery: selectableGiftsBy('updatedAt') }));
