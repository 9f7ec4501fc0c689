import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import { dropPagesBeneath } from '@/components/navigation/dropPagesBeneath';
import type { RootNavigation } from '@/components/navigation/routes';
import { asksForInviteCode$ } from '@/services/campaigns/asksForInviteCode$';
import { isDebugEnabled, makeDebug } from '@/services/debug';
import type { OnboardingStep } from './OnboardingStep';

const debug = makeDebug('onboarding:steps', isDebugEnabled('legacyOnboarding'));

type Flow = OnboardingStep['flow'];
const flows: string[] = ['_auth', '_onboarding'] satisfies Flow[];

const openFlow = (rootStack: RootNavigation) =>
  rootStack.getState().routes.findLast(({ name }) => flows.includes(name));

/**
 * Closes the pages of the steps. Calls `onCompleted` before they unmount, because a sign-in that unmounts without a
 * report counts as cancelled.
 */
export const closeStepFlow = async (rootStack: RootNavigation, onCompleted?: () => void) => {
  const flow = openFlow(rootStack);
  if (flow) {
    await dropPagesBeneath(rootStack, flow.state);
    rootStack.dispatch({ ...CommonActions.goBack(), source: flow.key, target: rootStack.getState().key });
  }
  onCompleted?.();
};

interface Stage {
  rootStack: RootNavigation;
  /** The key of the sign-in's stack if it is open: the first step then replaces the sign-in. */
  loginStack: string | undefined;
  /** Whether to skip a step after all; asked again right before the step is shown. */
  isDelayed: (step: OnboardingStep) => boolean;
}

/** Shows one step after the other. "closed": the user has left before the end; "none": there was no step to show. */
export const showSteps = (steps: OnboardingStep[], { rootStack, loginStack, isDelayed }: Stage) =>
  new Promise<'done' | 'closed' | 'none'>((resolve) => {
    const act = (stack: string, action: NavigationAction) =>
      rootStack.dispatch({ source: undefined, ...action, target: stack });

    const open = ({ flow, screen }: OnboardingStep, before: Flow | undefined, onComplete: () => void) => {
      const root = rootStack.getState().key;
      const params = { onComplete };
      debug('%s/%s', flow, screen);
      if (before === flow) act(root, CommonActions.navigate(flow, { screen, params }));
      else if (flow === '_auth' && loginStack) act(loginStack, StackActions.replace(screen, params));
      else if (before || loginStack)
        // If the user has just started to close the flow, its exit animation delays this action until the flow is gone.
        // Without `source`, the action would then replace the page beneath.
        act(root, { ...StackActions.replace(flow, { screen, params }), source: openFlow(rootStack)?.key });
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
      // The response to a step's request may only arrive after the user has closed the steps.
      if (isOver) return;
      // The user may have closed the sign-in before the first step.
      if (loginStack && !openFlow(rootStack)) return end('closed');
      const next = steps.findIndex((step, index) => index >= position && !isDelayed(step));
      const step = steps[next];
      if (!step) return end(before ? 'done' : 'none');
      // Bound to the position of the step: if the user goes back and completes it again, the same step follows.
      open(step, before, () => showFrom(next + 1, step.flow));
      asksForInviteCode$.next(steps.slice(next).some(({ screen }) => screen === 'inviteCode'));
    };
    const stopWatching = rootStack.addListener('state', () => {
      if (!openFlow(rootStack)) end('closed');
    });
    showFrom(0);
  });
