/*
 * Tells how a store hands over its orders: its shipping modes, with a fallback for stores that
 * have none saved, and the public form of its default pickup address.
 */
import { refuse } from '@backend/rest/refusal';
import type { Handlers } from '@backend/rest/router';
import { ShippingMode } from '@/api/enums/shippingMethods';
import { publicPickupAddress } from './pickupAddresses';

export const storeHandlers: Handlers = {
  storeApiControllerGetShippingMode: ({ params: { storeId }, market: { documents } }) => {
    const store = documents.get(`stores/${storeId}`) ?? refuse('NOT_FOUND', 'There is no such store.');
    // Takes the first match only. A store without a default address gives undefined here, and the
    // answer then has no address.
    const [pickup] = documents.list(`stores/${storeId}/pickupAddresses`, {
      where: [['isDefault', '==', true]],
    });
    return {
      // By default a store ships its orders.
      shippingMode: (store.shippingMode as ShippingMode[] | undefined) ?? [ShippingMode.Shipping],
      defaultPickupAddress: pickup && publicPickupAddress(pickup.data, pickup.id),
    };
  },
};
