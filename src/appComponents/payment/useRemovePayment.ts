import { useTask } from '@/services/async/useTask';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { requireUserId } from '@/services/session/requireUserId';

export const useRemovePayment = () => {
  const { paymentService } = useServiceFactory();
  return useTask((paymentId: string) =>
    paymentService.paymentApiControllerRemovePaymentMethod({ userId: requireUserId(), paymentId }),
  );
};
