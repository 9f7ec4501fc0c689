import type { StoredAddress } from '@/api/models/records';

/** A postal address. `compareHash` is its identity, which only the server gives. */
export type Address = StoredAddress;

export const isSameAddress = (one: Address | undefined, other: Address | undefined) =>
  one?.compareHash !== undefined && one.compareHash === other?.compareHash;
