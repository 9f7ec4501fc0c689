import { cents } from '@backend/handlers/orders/cents';
import { netSalesOf } from '@backend/handlers/orders/orderSums';
import { listOrders } from '@backend/handlers/orders/storedOrders';
import { pageOf } from '@backend/handlers/search/search';
import type { Documents } from '@backend/market';
import { badRequest, refuse } from '@backend/rest/refusal';
import type { Handlers } from '@backend/rest/router';
import { OrderStatus } from '@/domain/enums/orders';
import { Timestamp } from '@/wire/values';
import { requireOwnStore } from './requireOwnStore';

const balanceOf = (documents: Documents, sellerId: string) =>
  Number(documents.get(`readonlyProfiles/${sellerId}`)?.withdrawableBalance ?? 0);

export const addToBalance = (documents: Documents, sellerId: string, dollars: number) => {
  const withdrawableBalance = cents(balanceOf(documents, sellerId) + dollars);
  documents.set(`readonlyProfiles/${sellerId}`, { withdrawableBalance }, { merge: true });
};

export const payoutHandlers: Handlers = {
  userApiControllerGetBalance: ({ params: { userId }, me, market: { documents } }) => {
    requireOwnStore(documents, me, userId);
    const onTheirWay = listOrders(documents, {
      where: [
        ['sellerId', '==', userId],
        ['status', '==', OrderStatus.Created],
      ],
    });
    return {
      withdrawableBalance: balanceOf(documents, userId),
      withdrawablePendingBalance: netSalesOf(documents, onTheirWay),
    };
  },

  // Must stay synchronous: otherwise two requests could withdraw the same money.
  withdrawTransactionApiControllerCreateWithdraw: ({ params, me, market: { documents } }) => {
    const { userId, createWithdrawDto } = params;
    requireOwnStore(documents, me, userId);
    const amount = cents(createWithdrawDto.withdrawableAmount);
    if (amount <= 0)
      refuse('INVALID_ARGUMENT', 'The amount must be above 0.', badRequest('withdrawableAmount'));
    if (documents.get(`readonlyProfiles/${userId}`)?.taxIDConfirmed !== true)
      refuse('FAILED_PRECONDITION', 'Please confirm your tax ID first.');
    if (!documents.get(`privateProfiles/${userId}`)?.payoutMethodBank)
      refuse('FAILED_PRECONDITION', 'Please add your bank account first.');
    if (amount > balanceOf(documents, userId))
      refuse('FAILED_PRECONDITION', 'This is more than your available balance.');
    addToBalance(documents, userId, -amount);
    const withdrawal = {
      ...createWithdrawDto,
      withdrawableAmount: amount,
      userId,
      createdAt: Timestamp.now(),
    };
    return { id: documents.add('withdrawTransactions', withdrawal) };
  },

  searchApiControllerSearchWithdrawTransactionsBySeller: ({ params, me, market: { documents } }) => {
    requireOwnStore(documents, me, params.sellerId);
    const withdrawals = documents.list('withdrawTransactions', {
      where: [['userId', '==', params.sellerId]],
      order: [['createdAt', params.order ?? 'desc']],
    });
    return pageOf(
      withdrawals.map(({ id, data }) => ({ id, ...data })),
      params,
    );
  },
};
