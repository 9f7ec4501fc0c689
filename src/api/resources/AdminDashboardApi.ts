import { body, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class AdminDashboardApi extends resource({
  adminDashboardApiControllerExportWithdrawTransactionsAsCSV: post('/v1/withdraw-transactions:export-csv', {
    withdrawTransactionExportOptions: body(),
  }).text(),
  adminDashboardApiControllerGenerateCoverImage: post('/v1/images:generateCoverImage', {
    generateCoverImageRequest: body(),
  }).text(),
  adminDashboardApiControllerPromote: post('/v1/admin:promote', { adminPromoteRequest: body() }),
  adminDashboardApiControllerUpdateConfig: post('/v1/config:refresh').json(),
}) {}
