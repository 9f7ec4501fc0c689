import { of } from 'rxjs';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { defaultPaymentMethod$ } from '@/services/payment/defaultPaymentMethod$';
import { forgiveLeaving } from '@/services/session/forgiveLeaving';
import { useIsApplePayAvailable } from './useIsApplePayAvailable';

/** The user's default payment method, live; undefined until it is known. */
export const useDefaultPaymentMethod = (uid: string | null | undefined, allowApplePay: boolean) => {
  const isApplePayAllowed = useIsApplePayAvailable() && allowApplePay;
  return useLocalObservable(
    () => (uid ? defaultPaymentMethod$(uid, isApplePayAllowed).pipe(forgiveLeaving()) : of(undefined)),
    [uid, isApplePayAllowed],
  );
};
