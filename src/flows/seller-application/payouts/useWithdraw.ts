import { SortOrder, WithdrawalSort } from '@/api/enums/sorting';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { getUserAgent } from '@/services/rest/getUserAgent';
import { sendOnce } from '@/services/rest/sendOnce';
import { requireUserId } from '@/services/session/requireUserId';

const newestFirst = { pageNo: 1, pageSize: 50, sortBy: WithdrawalSort.CreatedAt, order: SortOrder.Desc };
/** Tolerance for comparing amounts, in dollars: the server rounds to whole cents. */
const LESS_THAN_A_CENT = 0.009;

/**
 * Returns a function that pays out some of the seller's balance, but never twice. If a response was lost, the list of
 * payouts shows whether that attempt has succeeded. The balance can't show it, since sales and other payouts change it
 * too. An attempt stays open until the success page calls `onSeen`.
 */
export const useWithdraw = () => {
  const { searchService, withdrawTransactionService } = useServiceFactory();
  return async (amount: number, note?: string) => {
    const userId = requireUserId();
    return sendOnce<string[], unknown>(`${userId}/withdrawals/${amount}`, {
      look: async () => {
        const { data } = await searchService.searchApiControllerSearchWithdrawTransactionsBySeller({
          sellerId: userId,
          ...newestFirst,
        });
        // A payout without an amount may be this one. Count it: better no payout than two.
        return data.rows
          .filter(
            ({ withdrawableAmount = amount }) => Math.abs(withdrawableAmount - amount) < LESS_THAN_A_CENT,
          )
          .map(({ id }) => id);
      },
      find: (before, now) => now.find((id) => !before.includes(id)),
      send: () =>
        withdrawTransactionService.withdrawTransactionApiControllerCreateWithdraw({
          userId,
          createWithdrawDto: { note, userAgent: getUserAgent(), withdrawableAmount: amount },
        }),
      isPayment: true,
    });
  };
};
