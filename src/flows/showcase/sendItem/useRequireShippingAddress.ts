import { useCallback } from 'react';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** Asks whether somebody has said where parcels go. */
export const useRequireShippingAddress = () => {
  const { userService } = useServiceFactory();
  return useCallback(
    async (userId: string) =>
      (await userService.userApiControllerCheckUserDefaultAddress({ userId })).haveAddress,
    [userService],
  );
};
