import { useRef } from 'react';
import { isMobileLayout } from '@/components/layout/isMobileLayout';
import type { RootNavigation, RouteName } from '@/components/navigation/routes';
import { usePersistFn } from '@/services/async/usePersistFn';
import { CancelError } from '@/services/errors/CancelError';
import type { LoginOptions } from './LoginOptions';
import { loginDebug as debug } from './loginDebug';
import { loginPresentationSuppressed$ } from './loginPresentationSuppressed$';
import { useSafeTopNavigation } from './useSafeTopNavigation';

type Kind = 'screen' | 'modal';
/** The kind of sign-in that is open, set once its screen has mounted. There is at most one in the whole app. */
let presented: Kind | undefined;

const flows: unknown[] = ['onboarding', '_auth'] satisfies RouteName[];

const refuse = (reason: string) => {
  debug(reason);
  throw new CancelError(reason);
};

/** Resets the stack to its state before the sign-in, whichever pages the sign-in has opened since. */
const returnTo = (before: ReturnType<RootNavigation['getState']>, rootStack: RootNavigation) => {
  try {
    rootStack.reset(before);
    debug('navigation state is reset');
  } catch (failure) {
    debug.error('An error occurred while resetting pre-login navigation state: %s', failure);
    rootStack.popToTop();
  }
};

/** Returns a function that presents the sign-in. It resolves after the sign-in, or rejects with a `CancelError`. */
export const usePresentLogin = (defaults: LoginOptions = {}) => {
  const runWithRootStack = useSafeTopNavigation();
  const pending = useRef<{ resolve(): void; reject(reason: CancelError): void }>(undefined);

  const begin = (kind: Kind) => {
    presented = kind;
    debug('login %s presented', kind);
  };
  const dismiss = (kind: Kind) => {
    debug('dismiss login %s', kind);
    debug(pending.current ? 'login %s dismissed' : 'already dismissed, skipped', kind);
    pending.current?.reject(new CancelError('login ended'));
    pending.current = undefined;
    presented = undefined;
  };
  const finish = (kind: Kind) => {
    debug('login %s finished', kind);
    pending.current?.resolve();
    pending.current = undefined;
    presented = undefined;
  };

  return usePersistFn(async (options: LoginOptions = {}): Promise<void> => {
    const given = <Name extends keyof LoginOptions>(name: Name) => options[name] ?? defaults[name];
    if (presented) refuse('presentation rejected because login screen already presented');
    if (given('proactively') === false && loginPresentationSuppressed$.value)
      refuse('presentation rejected because login presentation is suppressed');

    const type = given('type') ?? 'auto';
    const isScreen = type === 'new-onboarding-flow' || (type === 'auto' && isMobileLayout());
    const openScreen = (rootStack: RootNavigation) => {
      const before = rootStack.getState();
      rootStack.push('onboarding', {
        initialRouteName: '_phoneNumber',
        onCreated: () => begin('screen'),
        onCancel: () => dismiss('screen'),
        onDone: () => {
          finish('screen');
          returnTo(before, rootStack);
        },
      });
    };
    const openModal = (rootStack: RootNavigation) =>
      rootStack.push('_auth', {
        screen: 'login',
        onCreated: () => begin('modal'),
        onClosed: () => {
          // After a sign-up, the onboarding questions replace the modal. That isn't a cancellation: `onFinish` is
          // called after them.
          const { routes } = rootStack.getState();
          if (routes.at(-1)?.name !== ('_onboarding' satisfies RouteName)) dismiss('modal');
        },
        params: {
          skipOnboarding: given('skipOnboarding'),
          avatar: given('avatar'),
          headerText: given('headerText'),
          title: given('title'),
          bodyText: given('bodyText'),
          headerTextStyle: given('headerTextStyle'),
          onFinish: () => finish('modal'),
        },
      });
    return new Promise((resolve, reject) => {
      const earlier = pending.current;
      earlier?.reject(new CancelError('login ended'));
      pending.current = { resolve, reject };
      runWithRootStack((rootStack) => {
        // If an earlier call's sign-in is still loading, don't open a second one: the open one now settles this
        // promise.
        const isOpening = earlier && flows.includes(rootStack.getState().routes.at(-1)?.name);
        if (!isOpening) (isScreen ? openScreen : openModal)(rootStack);
      });
    });
  });
};
