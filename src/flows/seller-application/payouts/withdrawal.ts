import { readAmount } from '@/domain/basics/readAmount';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import type { ReadonlyProfile } from '@/domain/profile/ReadonlyProfile';

/** Adds a dollar sign before the typed text if it is missing. A lone dollar sign becomes an empty text. */
export const withDollarSign = (text: string) => {
  if (text === '' || text === '$') return '';
  return text.startsWith('$') ? text : `$${text}`;
};

/** Reads the amount field, and checks whether the seller may withdraw that much. */
export const withdrawalOf = (
  text: string,
  seller: Pick<ReadonlyProfile, 'withdrawableBalance' | 'taxIDConfirmed'> | undefined,
) => {
  const amount = readAmount(text);
  return {
    amount,
    title: text ? `Withdraw ${priceFormatter.format(amount)}` : 'Withdraw',
    isAllowed: amount > 0 && amount <= (seller?.withdrawableBalance ?? 0) && seller?.taxIDConfirmed === true,
  };
};
