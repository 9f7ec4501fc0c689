import type { Address } from './Address';

export const addressFields = [
  'firstName',
  'lastName',
  'primaryPhone',
  'email',
  'line1',
  'line2',
  'city',
  'state',
  'country',
  'postalCode',
] as const;

type Written = Partial<Pick<Address, (typeof addressFields)[number]>> | undefined;

const plain = (text: string | undefined) => text?.trim().toLowerCase();

/** Letter case and blanks at either end do not count; an empty text is not a missing one. */
export const isStringEqual = (one: string | undefined) => (other: string | undefined) =>
  plain(one) === plain(other);

/** By what is written on the parcel: the copy in an order need not have the address's `compareHash`. */
export const addressEqual = (one: Written) => (other: Written) =>
  one && other ? addressFields.every((field) => isStringEqual(one[field])(other[field])) : !one && !other;
