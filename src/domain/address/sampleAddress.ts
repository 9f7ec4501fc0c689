import type { AddressItem } from '@/api/models/records';

/** Stands in where no address is known: for a first price, and in forms of builds that are not for users. */
export const sampleAddress: Readonly<Required<AddressItem>> = {
  firstName: 'Sam',
  lastName: 'Sample',
  primaryPhone: '222-000-0000',
  email: 'sam.sample@example.com',
  line1: '1 Sample Street',
  line2: '',
  city: 'Orlando',
  state: 'FL',
  postalCode: '32806',
  country: 'US',
};
