import { useCallback } from 'react';
import { map } from 'rxjs';
import type { PaymentMethod } from '@/domain/payment/PaymentMethod';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { publicConfigQuery$ } from '@/services/publicConfig/publicConfigQuery$';

/** The payment provider that doesn't know a saved card yet. */
export type VerificationTarget = 'stripe';

/** Returns a function that tells for which provider, if any, a card has to be entered again before it can be used. */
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
