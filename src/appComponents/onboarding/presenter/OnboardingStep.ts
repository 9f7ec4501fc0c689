import type { OnboardingScene, StepScreen } from '@/appComponents/onboarding/OnboardingStateManager';

export interface OnboardingPresentOptions {
  /** "default" closes the steps at their end and calls `onCompleted`; "none" leaves everything as it is. */
  completionBehavior?: 'default' | 'none';
  /** Leaves out what can wait: invite code, categories, stores to follow. */
  keepsOnlyPrimaryOnboardingFlows?: boolean;
  isNewUser?: boolean;
  /** Asks again although this scene was shown before. */
  force?: boolean;
  onCompleted?: () => void;
}

export interface OnboardingStep extends StepScreen {
  /** Whether this user needs the step. */
  resolver: (
    uid: string,
    options: OnboardingPresentOptions | undefined,
    scene: OnboardingScene,
  ) => Promise<boolean>;
}
