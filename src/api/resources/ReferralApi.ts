import { body, post } from '@/api/operation';

import { resource } from '@/api/runtime';

export class ReferralApi extends resource({
  referralApiControllerCreate: post('/v1/referral', { createReferralRequest: body() }),
}) {}
