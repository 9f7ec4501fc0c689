import { closeStepFlow } from '@/appComponents/onboarding/presenter/showSteps';
import { useOnboardingPresenter } from '@/appComponents/onboarding/presenter/useOnboardingPresenter';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import type { LoginParams } from '@/flows/onboarding/auth/AuthParamList';
import { sleep } from '@/services/async/sleep';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useKeepsOnlyPrimaryOnboardingFlowsDebugFlag } from '@/services/debugFlags/namedDebugFlags';
import { currentUserId } from '@/services/session/currentUserId';

/**
 * Delay before the questions, in ms. Which ones are asked depends on whether the user is new, and `onLoginEnd` records
 * that only after the sign-in.
 */
const TIME_TO_RECORD = 1000;

/**
 * Returns a function to call after a sign-in. Unless `skipOnboarding` is set, it asks for details that the account
 * lacks. Then it closes the card.
 */
export const useFinishLogin = ({
  skipOnboarding,
  onFinish,
}: Pick<LoginParams, 'skipOnboarding' | 'onFinish'>) => {
  const rootStack = useRootNavigation();
  const { present } = useOnboardingPresenter('account-creation');
  const [keepsOnlyPrimaryOnboardingFlows] = useKeepsOnlyPrimaryOnboardingFlowsDebugFlag();
  return usePersistFn(async () => {
    if (!skipOnboarding) {
      await sleep(TIME_TO_RECORD);
      const uid = currentUserId();
      if (uid) await present(uid, { keepsOnlyPrimaryOnboardingFlows, completionBehavior: 'none' });
    }
    await closeStepFlow(rootStack, onFinish);
  });
};
