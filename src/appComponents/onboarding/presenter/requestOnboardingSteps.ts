import { wasAsked } from '@/appComponents/onboarding/askedSteps';
import {
  type OnboardingScene,
  type OnboardingScope,
  OnboardingStateManager,
} from '@/appComponents/onboarding/OnboardingStateManager';
import { isDebugEnabled, makeDebug } from '@/services/debug';
import type { OnboardingPresentOptions, OnboardingStep } from './OnboardingStep';
import { onboardingSteps } from './onboardingSteps';

const debug = makeDebug('onboarding:steps', isDebugEnabled('legacyOnboarding'));

export interface OnboardingRequest {
  scope: OnboardingScope;
  preferredSteps: OnboardingStep[];
}

const { username, profileInfo, avatar, inviteCode, categories, followStores } = onboardingSteps;
const onArrival = [username, profileInfo, avatar, categories, followStores];

export const predefinedRequests: Record<OnboardingScene, OnboardingRequest> = {
  'app-open': { scope: 'session', preferredSteps: onArrival },
  comment: { scope: 'session', preferredSteps: [profileInfo, avatar] },
  'guest-signup': { scope: 'session', preferredSteps: onArrival },
  'account-creation': {
    scope: 'request',
    preferredSteps: [username, profileInfo, avatar, inviteCode, categories, followStores],
  },
  'user-preferences': { scope: 'request', preferredSteps: [categories] },
};

/** Resolves to the steps that this user still needs, in order. A step whose check fails is left out. */
export const requestOnboardingSteps = async (
  scene: OnboardingScene,
  { scope, preferredSteps }: OnboardingRequest,
  uid: string,
  options?: OnboardingPresentOptions,
) => {
  const manager = OnboardingStateManager.shared;
  if (scope === 'session' && manager.hasOnboardingFlowPresented(scope, scene) && !options?.force) return [];
  const steps = preferredSteps.filter((step) => !manager.shouldDelayForStep(scene, step));
  /**
   * Whether to skip a step because it was due in the last 24 hours, even if the user left before it was shown. Doesn't
   * apply to the name for a comment, because everybody sees it.
   */
  const canWait = async (step: OnboardingStep) =>
    scope === 'session' &&
    !options?.force &&
    !(scene === 'comment' && step === profileInfo) &&
    (await wasAsked(uid, step.screen));
  const isNeeded = await Promise.all(
    steps.map(async (step) => {
      try {
        return !(await canWait(step)) && (await step.resolver(uid, options, scene));
      } catch (failure) {
        debug.error('%s can’t be resolved: %s', step.screen, failure);
        return false;
      }
    }),
  );
  return steps.filter((_, index) => isNeeded[index]);
};
