import type { CurrentShow } from '@/domain/show/CurrentShow';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/**
 * Returns a function that fetches how a storefront ships its products. It resolves to undefined outside storefronts and
 * upcoming shows: a live show, for example, has settings of its own.
 */
export const useGetStorefrontShippingTypeInfo = (storeId: string | undefined, show: CurrentShow) => {
  const { storeService } = useServiceFactory();
  return usePersistFn(async () => {
    if (!storeId || (show.type !== 'upcomingShow' && show.type !== 'seller')) return undefined;
    const { shippingMode, defaultPickupAddress: address } =
      await storeService.storeApiControllerGetShippingMode({
        storeId,
      });
    return { shippingMode, defaultPickupAddress: address && { ...address, addressId: address.id } };
  });
};
