import type { PickupAddress } from '@/api/models/records';
import { body, get, path, post, put } from '@/api/operation';
import { resource } from '@/api/resource';

export class PickupAddressApi extends resource({
  pickupAddressApiControllerCreatePickupAddress: post('/v1/stores/{storeId}/pickup-addresses', {
    createPickupAddressRequest: body<PickupAddress>(),
  }),
  pickupAddressApiControllerEditPickupAddress: put('/v1/stores/{storeId}/pickup-addresses/{id}', {
    id: path,
    storeId: path,
    createPickupAddressRequest: body<PickupAddress>(),
  }),
  pickupAddressApiControllerGetPickupAddresses: get('/v1/stores/{storeId}/pickup-addresses').json(),
  pickupAddressApiControllerSetDefaultPickupAddress: put(
    '/v1/stores/{storeId}/pickup-addresses/{id}:set-default',
    { id: path, storeId: path },
  ),
}) {}
