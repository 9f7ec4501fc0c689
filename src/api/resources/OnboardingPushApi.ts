import { body, del, post, put } from '@/api/operation';
import { resource } from '@/api/resource';

export class OnboardingPushApi extends resource({
  onboardingPushApiControllerAddOnboardingPush: post('/v1/onboarding-pushes', {
    addOnboardingPushRequest: body(),
  }).json(),
  onboardingPushApiControllerAddViewedOnboardingPush: post('/v1/stores/{storeId}/viewed-onboarding-pushes', {
    addViewedOnboardingPushRequest: body<{ onboardingPushId: string }>(),
  }),
  onboardingPushApiControllerDeleteOnboardingPush: del('/v1/onboarding-pushes/{id}'),
  onboardingPushApiControllerDisable: post('/v1/onboarding-pushes/{id}:disable'),
  onboardingPushApiControllerEnable: post('/v1/onboarding-pushes/{id}:enable'),
  onboardingPushApiControllerUpdateOnboardingPush: put('/v1/onboarding-pushes/{id}', {
    updateOnboardingPushRequest: body(),
  }),
}) {}
