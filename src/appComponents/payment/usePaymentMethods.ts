import { useMemo } from 'react';
import { combineLatest, map } from 'rxjs';
import type { PaymentMethod, SavedCreditCard } from '@/domain/payment/PaymentMethod';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useObservable } from '@/services/observables/useObservable';
import { getDefaultPaymentMethod } from '@/services/payment/getDefaultPaymentMethod';
import { savedCreditCards$ } from '@/services/payment/savedCreditCards$';
import { privateProfile$ } from '@/services/profiles/privateProfile$';
import { userPrivateProfileDoc } from '@/services/profiles/userPrivateProfileDoc';
import { requireUserId } from '@/services/session/requireUserId';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';
import { useIsApplePayAvailable } from './useIsApplePayAvailable';
import { useRemovePayment } from './useRemovePayment';

/** Cards and profile in one stream, so that one user's default is never combined with another user's cards. */
const wallet$ = skipForUnauthenticatedUsers(
  (uid) =>
    combineLatest([savedCreditCards$(uid), privateProfile$(uid)]).pipe(
      map(([cards, profile]) => ({ cards, profile: profile ?? {} })),
    ),
  { cards: [], profile: {} },
);
const noCards: SavedCreditCard[] = [];

const makeDefault = (method: PaymentMethod) =>
  userPrivateProfileDoc(requireUserId()).set(
    method.type === 'applePay'
      ? { defaultPaymentType: 'applepay' }
      : { defaultPaymentType: 'credit', defaultPayment: method.card.id },
    { merge: true },
  );

/** The signed-in user's payment methods, live, with the functions that change them. */
export const usePaymentMethods = (includeApplePay = true) => {
  const wallet = useObservable(wallet$, 'current-user-saved-cards', null);
  const isApplePayAllowed = useIsApplePayAvailable() && includeApplePay;
  const { request: removePayment } = useRemovePayment();

  const { cards, profile } = wallet ?? { cards: noCards, profile: null };
  const methods = useMemo((): PaymentMethod[] => {
    const saved = cards.map((card): PaymentMethod => ({ type: 'creditCard', card }));
    return isApplePayAllowed ? [...saved, { type: 'applePay' }] : saved;
  }, [cards, isApplePayAllowed]);
  const defaultMethod = useMemo(
    () => getDefaultPaymentMethod(profile, cards, isApplePayAllowed),
    [profile, cards, isApplePayAllowed],
  );

  /** Resolves to whether the card has been deleted. Alerts the error if not. */
  const deletePaymentMethod = usePersistFn(async (method: PaymentMethod) => {
    if (method.type === 'applePay') return false;
    try {
      await removePayment(method.card.id);
      return true;
    } catch (failure) {
      onErrorAlert(failure);
      return false;
    }
  });
  return { loading: !wallet, methods, defaultMethod, makeDefault, deletePaymentMethod };
};
