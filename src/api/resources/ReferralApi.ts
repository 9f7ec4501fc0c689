import { body, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class ReferralApi extends resource({
  referralApiControllerCreate: post('/v1/referral', { createReferralRequest: body() }),
}) {}
