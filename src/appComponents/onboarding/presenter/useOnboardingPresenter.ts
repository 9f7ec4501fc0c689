import { useNavigation } from '@react-navigation/native';
import { useCallback, useMemo } from 'react';
import { rememberAsked } from '@/appComponents/onboarding/askedSteps';
import {
  type OnboardingScene,
  OnboardingStateManager,
} from '@/appComponents/onboarding/OnboardingStateManager';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { currentUserId } from '@/services/session/currentUserId';
import type { OnboardingPresentOptions } from './OnboardingStep';
import { predefinedRequests, requestOnboardingSteps } from './requestOnboardingSteps';
import { closeStepFlow, showSteps } from './showSteps';

/** Asks the signed-in user, page by page, for the details that `scene` needs and the profile lacks. */
export const useOnboardingPresenter = (scene: OnboardingScene) => {
  const rootStack = useRootNavigation();
  const navigation = useNavigation();

  const present = useCallback(
    /** Resolves to true once the user has completed or closed the steps, or to false if none were shown. */
    async (uid: string, options: OnboardingPresentOptions = {}): Promise<boolean> => {
      const manager = OnboardingStateManager.shared;
      const request = predefinedRequests[scene];
      const { scope } = request;
      if (!currentUserId() || manager.isOnboardingFlowRequested(scope, scene)) return false;
      manager.onboardingFlowRequested(scope, scene);
      await manager.onPreRequestOnboardingSteps();
      const steps = await requestOnboardingSteps(scene, request, uid, options);

      const here = navigation.getState();
      const loginStack = here?.routeNames.includes('login') ? here.key : undefined;

      const complete = async (hasOwnPages: boolean) => {
        if (options.completionBehavior === 'none') return;
        if (hasOwnPages) await closeStepFlow(rootStack);
        options.onCompleted?.();
      };
      if (!steps.length) {
        manager.onboardingFlowSkipped(scope, scene);
        await complete(!!loginStack);
        return false;
      }
      manager.onboardingFlowPresented(scope, scene);
      void rememberAsked(
        uid,
        steps.map(({ screen }) => screen),
      );
      const end = await showSteps(steps, {
        rootStack,
        loginStack,
        isDelayed: (step) => manager.shouldDelayForStep(scene, step),
      });
      if (end === 'closed') return true;
      if (scene === 'account-creation' && manager.isNewUserSignup)
        AnalyticEvents.default.onboardingSignupCompleted();
      await complete(end === 'done' || !!loginStack);
      return end === 'done';
    },
    [scene, rootStack, navigation],
  );
  return useMemo(() => ({ present }), [present]);
};
