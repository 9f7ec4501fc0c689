import type { PatchReferralGiftRequestUpdateMaskEnum } from '@/api/enums/updateMasks';
import type { Patch } from '@/api/models/records';
import { body, del, patch, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class ReferralGiftApi extends resource({
  referralGiftApiControllerBatchSortReferralGift: post('/v1/referral-gifts:batchSort', {
    batchSortReferralGifts: body(),
  }),
  referralGiftApiControllerCreate: post('/v1/referral-gifts', { createReferralGiftRequest: body() }).json(),
  referralGiftApiControllerDelete: del('/v1/referral-gifts/{referralGiftId}'),
  referralGiftApiControllerPatch: patch('/v1/referral-gifts/{referralGiftId}', {
    patchReferralGiftRequest: body<Patch<PatchReferralGiftRequestUpdateMaskEnum>>(),
  }),
}) {}
