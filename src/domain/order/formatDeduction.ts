import { priceFormatter } from '@/domain/listing/priceFormatter';

/** Formats an amount that is subtracted. `0 - amount` avoids a minus sign before zero. */
export const formatDeduction = (amount: number | undefined) =>
  priceFormatter.format(amount === undefined ? amount : 0 - amount);
