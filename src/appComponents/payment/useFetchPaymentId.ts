import type { SavedCreditCard } from '@/domain/payment/PaymentMethod';
import { snapshotToDataWithId } from '@/services/cloud';
import { savedCreditCardsOf } from '@/services/payment/savedCreditCards$';
import { requireUserId } from '@/services/session/requireUserId';

const fetchCard = async (id: string): Promise<SavedCreditCard> =>
  snapshotToDataWithId(await savedCreditCardsOf(requireUserId()).doc(id).get());

/** Reads one of the signed-in user's cards, right after the server has written it. */
export const useFetchPaymentId = () => fetchCard;
