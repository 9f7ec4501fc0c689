import { combineLatest, map } from 'rxjs';
import { privateProfile$ } from '@/services/profiles/privateProfile$';
import { getDefaultPaymentMethod } from './getDefaultPaymentMethod';
import { savedCreditCards$ } from './savedCreditCards$';

/** What a user pays with unless told otherwise, live. */
export const defaultPaymentMethod$ = (uid: string, isApplePayAllowed: boolean) =>
  combineLatest([privateProfile$(uid), savedCreditCards$(uid)]).pipe(
    map(([profile, cards]) => getDefaultPaymentMethod(profile, cards, isApplePayAllowed)),
  );
