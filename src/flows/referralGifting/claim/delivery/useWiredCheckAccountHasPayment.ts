import { firstValueFrom } from 'rxjs';
import { savedCreditCards$ } from '@/services/payment/savedCreditCards$';
import { currentUserId } from '@/services/session/currentUserId';

const hasPayment = async () => {
  const uid = currentUserId();
  return !!uid && (await firstValueFrom(savedCreditCards$(uid))).length > 0;
};

/** Returns a function that resolves to whether the signed-in user has a card on file. */
export const useWiredCheckAccountHasPayment = () => hasPayment;
