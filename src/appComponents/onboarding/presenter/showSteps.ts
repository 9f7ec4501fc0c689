import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import type { RootNavigation } from '@/components/navigation/routes';
import { asksForInviteCode$ } from '@/services/campaigns/asksForInviteCode$';
import { isDebugEnabled, makeDebug } from '@/services/debug';
import type { OnboardingStep } from './OnboardingStep';

const debug = makeDebug('onboarding:steps', isDebugEnabled('legacyOnboarding'));

type Flow = OnboardingStep['flow'];
const flows: string[] = ['_auth', '_onboarding'] satisfies Flow[];

const openFlow = (rootStack: RootNavigation) =>
  rootStack.getState().routes.findLast(({ name }) => flows.includes(name));

/** Leaves the pages that the steps stand on. */
export const closeStepFlow = (rootStack: RootNavigation) => {
  const flow = openFlow(rootStack);
  if (flow)
    rootStack.dispatch({ ...CommonActions.goBack(), source: flow.key, target: rootStack.getState().key });
};

interface Stage {
  rootStack: RootNavigation;
  /** The sign-in that the steps go on from, if one is open. */
  loginStack: string | undefined;
  /** What has become needless since the steps were chosen. */
  isDelayed: (step: OnboardingStep) => boolean;
}

/** Shows one step after the other. "closed" means that the user has left before the end. */
export const showSteps = (steps: OnboardingStep[], { rootStack, loginStack, isDelayed }: Stage) =>
  new Promise<'done' | 'closed' | 'none'>((resolve) => {
    const act = (stack: string, action: NavigationAction) =>
      rootStack.dispatch({ ...action, target: stack, source: undefined });

    const open = ({ flow, screen }: OnboardingStep, before: Flow | undefined, onComplete: () => void) => {
      const root = rootStack.getState().key;
      const params = { onComplete };
      debug('%s/%s', flow, screen);
      if (before === flow) act(root, CommonActions.navigate(flow, { screen, params }));
      else if (flow === '_auth' && loginStack) act(loginStack, StackActions.replace(screen, params));
      else if (before || loginStack) act(root, StackActions.replace(flow, { screen, params }));
      else act(root, StackActions.push(flow, { screen, params }));
    };

    let isOver = false;
    const end = (result: 'done' | 'closed' | 'none') => {
      isOver = true;
      asksForInviteCode$.next(false);
      stopWatching();
      resolve(result);
    };
    const showFrom = (position: number, before?: Flow) => {
      // What a step has sent may be answered when the user has closed it.
      if (isOver) return;
      const next = steps.findIndex((step, index) => index >= position && !isDelayed(step));
      const step = steps[next];
      if (!step) return end(before ? 'done' : 'none');
      // Each step knows what follows it: whoever goes back is asked the same again.
      open(step, before, () => showFrom(next + 1, step.flow));
      // Whoever has closed the sign-in before its questions came is asked nothing.
      const isAsked = !!openFlow(rootStack);
      asksForInviteCode$.next(isAsked && steps.slice(next).some(({ screen }) => screen === 'inviteCode'));
    };
    const stopWatching = rootStack.addListener('state', () => {
      if (!openFlow(rootStack)) end('closed');
    });
    showFrom(0);
  });
