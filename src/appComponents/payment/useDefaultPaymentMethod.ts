import { combineLatest, map, of } from 'rxjs';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { getDefaultPaymentMethod } from '@/services/payment/getDefaultPaymentMethod';
import { savedCreditCards$ } from '@/services/payment/savedCreditCards$';
import { privateProfile$ } from '@/services/profiles/privateProfile$';
import { forgiveLeaving } from '@/services/session/forgiveLeaving';
import { useIsApplePayAvailable } from './useIsApplePayAvailable';

/** What the user pays with unless told otherwise, live; nothing while that is not known yet. */
export const useDefaultPaymentMethod = (uid: string | null | undefined, allowApplePay: boolean) => {
  const isApplePayAllowed = useIsApplePayAvailable() && allowApplePay;
  return useLocalObservable(
    () =>
      uid
        ? combineLatest([privateProfile$(uid), savedCreditCards$(uid)]).pipe(
            map(([profile, cards]) => getDefaultPaymentMethod(profile, cards, isApplePayAllowed)),
            forgiveLeaving(),
          )
        : of(undefined),
    [uid, isApplePayAllowed],
  );
};
