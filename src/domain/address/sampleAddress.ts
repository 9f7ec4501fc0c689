import type { AddressValues } from './addressFormOptions';

/** A fake address: for price previews before the buyer's address is known, and to fill forms in test builds. */
export const sampleAddress: Readonly<AddressValues> = {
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
