import { usePersistFn } from '@/services/async/usePersistFn';
import { TolvBridge } from '@/services/native/TolvBridge';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { currentUserId } from '@/services/session/currentUserId';
import { debug } from './applePaySheet';

/** Sends the sheet the id of the saved payment method that a card token belongs to, if there is one. */
export const useApplePayResolveStripePaymentMethod = () => {
  const { paymentService } = useServiceFactory();
  return usePersistFn(async (uuid: string, cardToken: string) => {
    const userId = currentUserId();
    if (!userId) return TolvBridge.postToNative?.(uuid, { error: 'user is not authenticated yet' });
    const found = await paymentService
      .paymentApiControllerGetPaymentMethodByCardToken({ userId, cardToken })
      .catch((failure: unknown) => {
        debug.error('resolve stripe payment method through token failed: %s', failure);
      });
    TolvBridge.postToNative?.(uuid, { paymentMethodId: found?.paymentMethodId ?? undefined });
  });
};
