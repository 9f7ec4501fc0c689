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

const plain = (text: string | null | undefined) => text?.trim().toLowerCase();

/** Ignores case, and spaces at both ends. An empty text differs from a missing one. */
export const isStringEqual = (one: string | null | undefined) => (other: string | null | undefined) =>
  plain(one) === plain(other);

/** Compares the fields instead of the `compareHash`, which the copy of an address in an order may lack. */
export const addressEqual = (one: Written) => (other: Written) =>
  one && other ? addressFields.every((field) => isStringEqual(one[field])(other[field])) : !one && !other;
