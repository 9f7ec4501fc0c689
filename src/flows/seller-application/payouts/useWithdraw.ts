import { SortOrder, WithdrawalSort } from '@/api/enums/sorting';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { getUserAgent } from '@/services/rest/getUserAgent';
import { sendOnce } from '@/services/rest/sendOnce';
import { requireUserId } from '@/services/session/requireUserId';

const newestFirst = { pageNo: 1, pageSize: 50, sortBy: WithdrawalSort.CreatedAt, order: SortOrder.Desc };
/** In dollars: the server rounds to whole cents. */
const LESS_THAN_A_CENT = 0.009;

/**
 * Pays out some of the seller's balance, once: the list of payouts tells whether a try without an answer went through,
 * which the balance can't, since sales and other payouts change it too. The page that tells of it calls `onSeen`.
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
        // One that names no amount may be this one: better none than two.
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
