import { body, del, patch, post, put } from '@/api/operation';
import { resource } from '@/api/resource';

export class StoreIncentivePayoutApi extends resource({
  incentivePayoutApiControllerAddIncentivePayout: post('/v1/stores/{sellerId}/incentive-payouts', {
    addPayoutRequest: body(),
  }).json(),
  incentivePayoutApiControllerDeleteIncentivePayout: del(
    '/v1/stores/{sellerId}/incentive-payouts/{payoutId}',
  ),
  incentivePayoutApiControllerEditIncentivePayout: put('/v1/stores/{sellerId}/incentive-payouts/{payoutId}', {
    editPayoutRequest: body(),
  }),
  incentivePayoutApiControllerPatchIncentivePayout: patch(
    '/v1/stores/{sellerId}/incentive-payouts/{payoutId}',
    { patchPayoutRequest: body() },
  ),
}) {}
