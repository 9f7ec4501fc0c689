import { useCallback } from 'react';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** Returns a function that resolves to whether a user has a shipping address. */
export const useRequireShippingAddress = () => {
  const { userService } = useServiceFactory();
  return useCallback(
    async (userId: string) =>
      (await userService.userApiControllerCheckUserDefaultAddress({ userId })).haveAddress,
    [userService],
  );
};
