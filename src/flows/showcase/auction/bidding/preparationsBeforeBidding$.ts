import { combineLatest, map } from 'rxjs';
import { savedCreditCards$ } from '@/services/payment/savedCreditCards$';
import { privateProfile$ } from '@/services/profiles/privateProfile$';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';

/** What a bidder still owes: whoever wins pays with the card on file, and the item travels to the address. */
export const preparationsBeforeBidding$ = () =>
  skipForUnauthenticatedUsers(
    (uid) =>
      combineLatest([privateProfile$(uid), savedCreditCards$(uid)]).pipe(
        map(([profile, cards]) => ({
          isPaymentMethodRequired: !profile?.defaultPayment && cards.length === 0,
          isAddressRequired: !profile?.defaultAddress,
        })),
      ),
    { isPaymentMethodRequired: true, isAddressRequired: true },
  );
