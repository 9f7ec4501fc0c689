import { useRef } from 'react';
import type { UpdatePaymentMethodProviderRequest } from '@/api/models/money';
import { snapshotsToDataArrayWithId } from '@/services/cloud';
import { savedCreditCardsOf } from '@/services/payment/savedCreditCards$';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { requireUserId } from '@/services/session/requireUserId';
import { endsIn } from './CardVerification';

/** Returns a function that saves a card by its token, or updates the one with `paymentId`. It resolves to the id. */
export const useKeepCard = (paymentId?: string) => {
  const { paymentService } = useServiceFactory();
  const onFileBefore = useRef<string[]>(undefined);
  /**
   * Finds the card if an earlier attempt with this form has already saved it: its response may have been lost, or the
   * next step may have failed.
   */
  const findKept = async (userId: string, number: string | undefined) => {
    const { docs } = await savedCreditCardsOf(userId).get({ source: 'server' });
    onFileBefore.current ??= docs.map(({ id }) => id);
    const added = snapshotsToDataArrayWithId(docs).filter(({ id }) => !onFileBefore.current?.includes(id));
    return number && added.find(({ last4digits }) => endsIn(number, last4digits))?.id;
  };

  return async (card: UpdatePaymentMethodProviderRequest, number: string | undefined) => {
    const userId = requireUserId();
    const knownId = paymentId ?? (await findKept(userId, number));
    if (!knownId) {
      const request = { userId, addPaymentMethodRequestV2: card };
      return (await paymentService.paymentApiControllerAddPaymentMethodV2(request)).id;
    }
    await paymentService.paymentApiControllerUpdatePaymentMethodProvider({
      userId,
      paymentId: knownId,
      updatePaymentMethodProviderRequest: card,
    });
    return knownId;
  };
};
