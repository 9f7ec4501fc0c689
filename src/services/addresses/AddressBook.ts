import type { StoredAddress } from '@/api/models/records';
import type { PrivateProfile } from '@/domain/profile/PrivateProfile';

export interface AddressBook {
  /** The default address, then the others. */
  addresses: StoredAddress[];
  defaultAddress?: StoredAddress;
  extraAddresses: StoredAddress[];
}

export const toAddressBook = (
  profile: Pick<PrivateProfile, 'defaultAddress' | 'extraAddresses'>,
): AddressBook => {
  const defaultAddress = profile.defaultAddress ?? undefined;
  const extraAddresses = profile.extraAddresses ?? [];
  return {
    addresses: defaultAddress ? [defaultAddress, ...extraAddresses] : extraAddresses,
    defaultAddress,
    extraAddresses,
  };
};

/** The API refers to an extra address by its index `pos`, and to the default address without one. */
export const addressPosition = (book: AddressBook, compareHash: string): { pos?: number } | undefined => {
  if (book.defaultAddress?.compareHash === compareHash) return {};
  const pos = book.extraAddresses.findIndex((address) => address.compareHash === compareHash);
  return pos < 0 ? undefined : { pos };
};
