import { defer, shareReplay } from 'rxjs';
import type { SavedCreditCard } from '@/domain/payment/PaymentMethod';
import { cloud, collectionDataWithIdWithoutCache } from '@/services/cloud';
import { memorize } from '@/services/observables/memorize';

export const savedCreditCardsOf = (uid: string) =>
  cloud.firestore().collection('payments').doc(uid).collection<SavedCreditCard>('creditCards');

/** A user's cards on file, live. The list stays at hand once it was read. */
export const savedCreditCards$ = memorize((uid: string) =>
  defer(() => collectionDataWithIdWithoutCache(savedCreditCardsOf(uid))).pipe(shareReplay(1)),
);
