import type { CreateWithdrawDto } from '@/api/models/money';
import { body, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class WithdrawTransactionApi extends resource({
  withdrawTransactionApiControllerApproveWithdraw: post(
    '/v1/withdraw-transactions/{withdrawTransactionId}:approve',
    { approveWithdrawTransactionDto: body() },
  ),
  withdrawTransactionApiControllerBatchApproveWithdraw: post('/v1/withdraw-transactions:batch-approve', {
    batchApproveWithdrawTransactionsDto: body(),
  }).json(),
  withdrawTransactionApiControllerCreateWithdraw: post('/v1/users/{userId}/withdraw-transactions', {
    createWithdrawDto: body<CreateWithdrawDto>(),
  }).json(),
  withdrawTransactionApiControllerCreateWithdrawByAdmin: post('/v1/withdraw-transactions', {
    createWithdrawByAdminDto: body(),
  }).json(),
  withdrawTransactionApiControllerRejectWithdraw: post(
    '/v1/withdraw-transactions/{withdrawTransactionId}:reject',
    { rejectWithdrawTransactionDto: body() },
  ),
}) {}
