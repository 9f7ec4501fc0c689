import { useCallback } from 'react';
import { map } from 'rxjs';
import type { PaymentMethod } from '@/domain/payment/PaymentMethod';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { publicConfigQuery$ } from '@/services/publicConfig/publicConfigQuery$';

/** Whom a card still has to be made known to. */
export type VerificationTarget = 'stripe';

/** Tells whether a card has to be entered once more before it can be used, and for whom. */
export const useRequireVerification = () => {
  const isRequired = useLocalObservable(
    () => publicConfigQuery$.pipe(map(({ stripe_required }) => Boolean(stripe_required))),
    [],
    false,
  );
  return useCallback(
    (method: PaymentMethod): VerificationTarget | undefined =>
      isRequired && method.type === 'creditCard' && !method.card.stripePaymentMethodId ? 'stripe' : undefined,
    [isRequired],
  );
};
