import { readAmount } from '@/domain/basics/readAmount';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import type { ReadonlyProfile } from '@/domain/profile/ReadonlyProfile';

/** Keeps a dollar sign before whatever is typed. */
export const withDollarSign = (text: string) => {
  if (text === '' || text === '$') return '';
  return text.startsWith('$') ? text : `$${text}`;
};

/** What the text of the amount field comes to, and whether the seller may withdraw that. */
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
