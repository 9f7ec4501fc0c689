import { closeStepFlow } from '@/appComponents/onboarding/presenter/showSteps';
import { useOnboardingPresenter } from '@/appComponents/onboarding/presenter/useOnboardingPresenter';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import type { LoginParams } from '@/flows/onboarding/auth/AuthParamList';
import { sleep } from '@/services/async/sleep';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useKeepsOnlyPrimaryOnboardingFlowsDebugFlag } from '@/services/debugFlags/namedDebugFlags';
import { currentUserId } from '@/services/session/currentUserId';

/** What is recorded of a sign-in is still being written when the user is known. */
const TIME_TO_RECORD = 1000;

/** After a sign-in: closes the card, or first asks for what the account lacks. */
export const useFinishLogin = ({
  skipOnboarding,
  onFinish,
}: Pick<LoginParams, 'skipOnboarding' | 'onFinish'>) => {
  const rootStack = useRootNavigation();
  const { present } = useOnboardingPresenter('account-creation');
  const [keepsOnlyPrimaryOnboardingFlows] = useKeepsOnlyPrimaryOnboardingFlowsDebugFlag();
  return usePersistFn(async () => {
    if (skipOnboarding) closeStepFlow(rootStack);
    else {
      await sleep(TIME_TO_RECORD);
      const uid = currentUserId();
      if (uid) await present(uid, { keepsOnlyPrimaryOnboardingFlows });
    }
    onFinish?.();
  });
};
