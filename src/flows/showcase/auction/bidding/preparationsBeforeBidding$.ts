import { combineLatest, map } from 'rxjs';
import { savedCreditCards$ } from '@/services/payment/savedCreditCards$';
import { privateProfile$ } from '@/services/profiles/privateProfile$';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';

/** Whether the user must still add a card or an address. A winner needs both, for the payment and the parcel. */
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
