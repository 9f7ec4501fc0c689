/*
 * Decides what the button at the bottom of each setup step says and does. The steps lead from
 * getStarted through prerequisites, setupConnections and setupChannels to finished. The two that
 * save something before moving on go through `work`, which keeps loading$ true while its task
 * runs. As loading$ belongs to the flow's context, it blocks presses on every page that shares
 * this context.
 */
import { useSetupRovantaChannels } from '@/flows/rovanta/onboarding/connections/useSetupRovantaChannels';
import { useRovantaOnboardingContext } from '@/flows/rovanta/onboarding/RovantaOnboardingContext';
import {
  getRovantaOnboardingActionTitleByStep,
  type RovantaOnboardingStep,
} from '@/flows/rovanta/onboarding/rovantaOnboardingSteps';
import { useRovantaOnboardingNavigation } from '@/flows/rovanta/onboarding/useRovantaOnboardingNavigation';
import { usePersistFn } from '@/services/async/usePersistFn';
import { serverNow } from '@/services/cloud';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { rovantaDebug as debug } from '@/services/postLinks/rovantaDebug';
import { userPrivateProfileDoc } from '@/services/profiles/userPrivateProfileDoc';
import { requireUserId } from '@/services/session/requireUserId';
import { useCurrentUserPrivateProfile } from '@/services/session/useCurrentUserPrivateProfile';

/** A failure is only logged: the channels work without this mark, and the seller is just asked for the setup again. */
const markSetupFinished = async () => {
  // requireUserId is called inside the try as well, so this promise doesn't reject and the flow
  // reaches the last page either way.
  try {
    await userPrivateProfileDoc(requireUserId()).update({
      'rovanta.onboardingFinished': true,
      'rovanta.onboardingFinishedAt': serverNow,
      'rovanta.waitingForAppSetup': false,
      'rovanta.appSetupFinished': true,
    });
  } catch (failure) {
    debug.error('failed to mark the setup as finished: ', failure);
  }
};

/** Text, state and action of the button at the bottom of a step. */
export const useRovantaOnboardingBottomAction = ({ step }: { step: RovantaOnboardingStep }) => {
  const { loading$, setupEmailSent$, isActive, hadExpired, sendSetupEmail, finish } =
    useRovantaOnboardingContext();
  const navigation = useRovantaOnboardingNavigation();
  const setupRovantaChannels = useSetupRovantaChannels();
  const [loading] = useBehaviorSubject(loading$);
  const [isEmailSent] = useBehaviorSubject(setupEmailSent$);
  const isWaitingForApp = useCurrentUserPrivateProfile()?.rovanta?.waitingForAppSetup;
  // A sent email is enough. Otherwise isActive decides, and waitingForAppSetup counts only while
  // isActive is null or undefined: false with waitingForAppSetup true gives false, so a press
  // sends the email.
  const isReady = isEmailSent || (isActive ?? isWaitingForApp);

  /** Runs `task`, then `onDone`, unless the seller has left the page meanwhile. */
  const work = async <Result>(task: () => Promise<Result>, onDone: (result: Result) => void) => {
    loading$.next(true);
    try {
      // `finally` is attached to the task itself, so loading$ is false again before onDone
      // navigates or an error is reported.
      const result = await task().finally(() => loading$.next(false));
      if (navigation.isFocused()) onDone(result);
    } catch (failure) {
      onErrorAlert(failure);
    }
  };
  const actions: Record<RovantaOnboardingStep, () => unknown> = {
    getStarted: () => navigation.navigate('_prerequisites'),
    prerequisites: () => (isReady ? navigation.navigate('_setupConnections') : sendSetupEmail()),
    // `push` opens a new page even if one is in the stack already, so its list starts from these
    // channels.
    setupConnections: () =>
      work(setupRovantaChannels, (channels) => navigation.push('_setupChannels', { channels })),
    setupChannels: () => work(markSetupFinished, () => navigation.push('_finished')),
    finished: finish,
  };
  const onNextPress = usePersistFn(() => {
    // Reads the subject because `loading` changes only with the next render. A second press right
    // after the first is dropped.
    if (!loading$.value) actions[step]();
  });
  const actionText =
    step === 'prerequisites' && isReady
      ? 'Continue'
      : getRovantaOnboardingActionTitleByStep(step, hadExpired);
  return { loading, actionText, onNextPress };
};
