import { defer, shareReplay } from 'rxjs';
import type { SavedCreditCard } from '@/domain/payment/PaymentMethod';
import { cloud, collectionDataWithIdWithoutCache } from '@/services/cloud';
import { memorize } from '@/services/observables/memorize';

export const savedCreditCardsOf = (uid: string) =>
  cloud.firestore().collection('payments').doc(uid).collection<SavedCreditCard>('creditCards');

/**
 * A user's saved cards, updated in real time. Stays subscribed after its first use, so that later ones get the list
 * immediately.
 */
export const savedCreditCards$ = memorize((uid: string) =>
  defer(() => collectionDataWithIdWithoutCache(savedCreditCardsOf(uid))).pipe(shareReplay(1)),
);
