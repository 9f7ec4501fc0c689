import { of } from 'rxjs';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { defaultPaymentMethod$ } from '@/services/payment/defaultPaymentMethod$';
import { forgiveLeaving } from '@/services/session/forgiveLeaving';
import { useIsApplePayAvailable } from './useIsApplePayAvailable';

/** What the user pays with unless told otherwise, live; nothing while that is not known yet. */
export const useDefaultPaymentMethod = (uid: string | null | undefined, allowApplePay: boolean) => {
  const isApplePayAllowed = useIsApplePayAvailable() && allowApplePay;
  return useLocalObservable(
    () => (uid ? defaultPaymentMethod$(uid, isApplePayAllowed).pipe(forgiveLeaving()) : of(undefined)),
    [uid, isApplePayAllowed],
  );
};
