import type { SavedCreditCard } from '@/domain/payment/PaymentMethod';
import { snapshotToDataWithId } from '@/services/cloud';
import { savedCreditCardsOf } from '@/services/payment/savedCreditCards$';
import { requireUserId } from '@/services/session/requireUserId';

const fetchCard = async (id: string): Promise<SavedCreditCard> =>
  snapshotToDataWithId(await savedCreditCardsOf(requireUserId()).doc(id).get());

/** Returns a function that loads one of the signed-in user's cards by its id, right after the server has saved it. */
export const useFetchPaymentId = () => fetchCard;
