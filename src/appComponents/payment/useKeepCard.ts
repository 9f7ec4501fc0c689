import type { UpdatePaymentMethodProviderRequest } from '@/api/models/money';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { requireUserId } from '@/services/session/requireUserId';

/** Puts a card on file by its token, or renews the one with this id. Gives its id. */
export const useKeepCard = (paymentId?: string) => {
  const { paymentService } = useServiceFactory();
  return async (card: UpdatePaymentMethodProviderRequest) => {
    const userId = requireUserId();
    if (paymentId === undefined) {
      const request = { userId, addPaymentMethodRequestV2: card };
      return (await paymentService.paymentApiControllerAddPaymentMethodV2(request)).id;
    }
    await paymentService.paymentApiControllerUpdatePaymentMethodProvider({
      userId,
      paymentId,
      updatePaymentMethodProviderRequest: card,
    });
    return paymentId;
  };
};
