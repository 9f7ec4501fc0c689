import { toStored } from '@backend/handlers/accounts/addresses';
import type { Documents } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import type { PickupAddress } from '@/api/models/records';
import type { Fields } from '@/wire/documents';

const findAddress = (documents: Documents, storeId: string, id: string) => {
  const path = `stores/${storeId}/pickupAddresses/${id}`;
  return { path, address: documents.get(path) ?? refuse('NOT_FOUND', 'This pickup address is gone.') };
};

/** Returns the public part of a pickup address: without the seller's phone number and email address. */
export const publicPickupAddress = ({ compareHash, ...address }: Fields, id: string) =>
  ({ ...address, id, primaryPhone: '', email: '' }) as unknown as PickupAddress & { id: string };

/** The addresses where buyers collect their orders. One of them is the store's default. */
export const pickupAddressHandlers: Handlers = {
  pickupAddressApiControllerCreatePickupAddress: ({ params, me, market: { documents } }) => {
    const { storeId, createPickupAddressRequest } = params;
    requireUser(me, storeId);
    if (!documents.has(`stores/${storeId}`)) refuse('NOT_FOUND', 'There is no such store.');
    const place = `stores/${storeId}/pickupAddresses`;
    const isDefault = documents.list(place, { where: [['isDefault', '==', true]] }).length === 0;
    documents.add(place, { ...toStored(createPickupAddressRequest), isDefault });
  },

  pickupAddressApiControllerEditPickupAddress: ({ params, me, market: { documents } }) => {
    const { storeId, id, createPickupAddressRequest } = params;
    requireUser(me, storeId);
    const { path, address } = findAddress(documents, storeId, id);
    documents.set(path, { ...toStored(createPickupAddressRequest), isDefault: address.isDefault === true });
  },

  pickupAddressApiControllerSetDefaultPickupAddress: ({ params, me, market: { documents } }) => {
    const { storeId, id } = params;
    requireUser(me, storeId);
    findAddress(documents, storeId, id);
    for (const other of documents.list(`stores/${storeId}/pickupAddresses`))
      documents.update(`stores/${storeId}/pickupAddresses/${other.id}`, { isDefault: other.id === id });
  },
};
