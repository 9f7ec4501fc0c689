import { body, get, path, post, put } from '@/api/operation';

import { resource } from '@/api/runtime';

export class PickupAddressApi extends resource({
  pickupAddressApiControllerCreatePickupAddress: post('/v1/stores/{storeId}/pickup-addresses', {
    createPickupAddressRequest: body(),
  }),
  pickupAddressApiControllerEditPickupAddress: put('/v1/stores/{storeId}/pickup-addresses/{id}', {
    id: path,
    storeId: path,
    createPickupAddressRequest: body(),
  }),
  pickupAddressApiControllerGetPickupAddresses: get('/v1/stores/{storeId}/pickup-addresses').json(),
  pickupAddressApiControllerSetDefaultPickupAddress: put(
    '/v1/stores/{storeId}/pickup-addresses/{id}:set-default',
    { id: path, storeId: path },
  ),
}) {}
