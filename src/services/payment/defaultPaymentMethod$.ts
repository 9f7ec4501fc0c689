import { combineLatest, map } from 'rxjs';
import { privateProfile$ } from '@/services/profiles/privateProfile$';
import { getDefaultPaymentMethod } from './getDefaultPaymentMethod';
import { savedCreditCards$ } from './savedCreditCards$';

export const defaultPaymentMethod$ = (uid: string, isApplePayAllowed: boolean) =>
  combineLatest([privateProfile$(uid), savedCreditCards$(uid)]).pipe(
    map(([profile, cards]) => getDefaultPaymentMethod(profile, cards, isApplePayAllowed)),
  );
