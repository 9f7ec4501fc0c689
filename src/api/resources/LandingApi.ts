import { body, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class LandingApi extends resource({
  landingApiControllerCreateLandingUser: post('/v1/landing', { landingUserRequest: body() }).withoutToken(),
}) {}
