import type { Documents } from '@backend/market';

/** Ignores upper and lower case, because some older codes are stored in lower case. */
export const storesWithPasscode = (documents: Documents, code: string) =>
  documents
    .list('stores')
    .filter(({ data }) => String(data.sellerPasscode ?? '').toUpperCase() === code.toUpperCase());
