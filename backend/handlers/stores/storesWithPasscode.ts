import type { Documents } from '@backend/market';

/** Some older codes are stored in small letters. */
export const storesWithPasscode = (documents: Documents, code: string) =>
  documents
    .list('stores')
    .filter(({ data }) => String(data.sellerPasscode ?? '').toUpperCase() === code.toUpperCase());
