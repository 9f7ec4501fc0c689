import { createHash } from 'node:crypto';
import { badRequest, refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import type { AddressItem, StoredAddress } from '@/api/models/records';
import type { UpdateBuyerAddressRequest } from '@/api/models/users';
import { addressFields } from '@/domain/address/addressEqual';

interface AddressBook {
  defaultAddress?: StoredAddress | null;
  extraAddresses?: StoredAddress[];
}

/** Checks an address and adds its `compareHash`, which is the same for every address with the same text. */
export const toStored = (address: AddressItem): StoredAddress => {
  const texts = addressFields.map((field) => address[field]?.trim() ?? '');
  const missing = addressFields.filter((field, i) => field !== 'line2' && !texts[i]);
  if (missing.length) refuse('INVALID_ARGUMENT', 'This address is not complete.', badRequest(...missing));
  const compareHash = createHash('sha256').update(JSON.stringify(texts)).digest('hex').slice(0, 32);
  return {
    ...address,
    ...Object.fromEntries(addressFields.map((field, i) => [field, texts[i]])),
    compareHash,
  };
};

/** Returns the address book without the address at `pos`, or without the default address if `pos` is undefined. */
const takeOut = ({ defaultAddress, extraAddresses = [] }: AddressBook, pos: number | undefined) => {
  const isThere = pos === undefined ? defaultAddress : extraAddresses[pos];
  if (!isThere) refuse('NOT_FOUND', 'This address is no longer in your address book.');
  return pos === undefined
    ? { defaultAddress: null, extraAddresses }
    : { defaultAddress, extraAddresses: extraAddresses.toSpliced(pos, 1) };
};

const changeBook = (book: AddressBook, request: UpdateBuyerAddressRequest) => {
  const { pos } = request;
  const { defaultAddress, extraAddresses = [] } = pos === -1 ? book : takeOut(book, pos);
  if ('deleteThis' in request) {
    const [first = null, ...rest] = defaultAddress ? [defaultAddress, ...extraAddresses] : extraAddresses;
    return { book: { defaultAddress: first, extraAddresses: rest } };
  }

  const address = toStored(request.address);
  const others = extraAddresses.filter(({ compareHash }) => compareHash !== address.compareHash);
  const hasOtherDefault = defaultAddress && defaultAddress.compareHash !== address.compareHash;
  if (!hasOtherDefault) return { address, book: { defaultAddress: address, extraAddresses: others } };
  return request.asDefault
    ? { address, book: { defaultAddress: address, extraAddresses: [defaultAddress, ...others] } }
    : { address, book: { defaultAddress, extraAddresses: [...others, address] } };
};

export const addressHandlers: Handlers = {
  userApiControllerUpdateBuyerAddress: ({ params, me, market: { documents } }) => {
    const { uid } = requireUser(me, params.userId);
    const before: AddressBook = documents.get(`privateProfiles/${uid}`) ?? {};
    const { book, address } = changeBook(before, params.updateBuyerAddressRequest);
    documents.set(`privateProfiles/${uid}`, book, { merge: true });
    return { address };
  },
};
