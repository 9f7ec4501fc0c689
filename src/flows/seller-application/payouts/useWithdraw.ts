import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { getUserAgent } from '@/services/rest/getUserAgent';
import { sendOnce } from '@/services/rest/sendOnce';
import { requireUserId } from '@/services/session/requireUserId';

/** Pays out some of the seller's balance. The balance tells whether a try without an answer went through. */
export const useWithdraw = () => {
  const { userService, withdrawTransactionService } = useServiceFactory();
  return async (amount: number, note?: string) => {
    const userId = requireUserId();
    await sendOnce(`withdrawals/${userId}/${amount}`, {
      look: async () => (await userService.userApiControllerGetBalance({ userId })).withdrawableBalance,
      find: (before, now) => before - now > amount - 0.01 || undefined,
      send: async () => {
        await withdrawTransactionService.withdrawTransactionApiControllerCreateWithdraw({
          userId,
          createWithdrawDto: { note, userAgent: getUserAgent(), withdrawableAmount: amount },
        });
        return true;
      },
    });
  };
};
