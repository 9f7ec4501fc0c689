import { priceFormatter } from '@/domain/listing/priceFormatter';

/** What is taken off a sum. Zero gets no sign. */
export const formatDeduction = (amount: number | undefined) =>
  priceFormatter.format(amount === undefined ? amount : 0 - amount);
