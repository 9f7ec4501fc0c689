import type { OnboardingScene, StepScreen } from '@/appComponents/onboarding/OnboardingStateManager';

export interface OnboardingPresentOptions {
  /** "default" closes the steps' pages at the end and calls `onCompleted`; "none" does neither. */
  completionBehavior?: 'default' | 'none';
  /** Leaves out what can wait: invite code, categories, stores to follow. */
  keepsOnlyPrimaryOnboardingFlows?: boolean;
  isNewUser?: boolean;
  /** Shows the steps even if they were already shown for this scene. */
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
