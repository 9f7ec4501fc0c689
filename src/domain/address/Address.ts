import type { StoredAddress } from '@/api/models/records';

/** A postal address. `compareHash` identifies it, and only the server sets it. */
export type Address = StoredAddress;

export const isSameAddress = (one: Address | undefined, other: Address | undefined) =>
  !!one?.compareHash && one.compareHash === other?.compareHash;
