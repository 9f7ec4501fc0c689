import { usePersistFn } from '@/services/async/usePersistFn';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

export const useResetNewOrderMessages = (userId: string | undefined) => {
  const { privateProfileService } = useServiceFactory();
  return usePersistFn(async () => {
    if (userId) await privateProfileService.privateProfileApiControllerResetNewOrderMessages({ userId });
  });
};
