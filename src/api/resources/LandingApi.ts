import { body, post } from '@/api/operation';

import { resource } from '@/api/runtime';

export class LandingApi extends resource({
  landingApiControllerCreateLandingUser: post('/v1/landing', { landingUserRequest: body() }).withoutToken(),
}) {}
