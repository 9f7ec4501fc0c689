import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { BehaviorSubject, Subject } from 'rxjs';
import { SendRovantaEmailRequestActionEnum } from '@/api/enums/autoReply';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { showAlert } from '@/services/errors/showAlert';
import { useStableRef } from '@/services/observables/useStableRef';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { getRovantaSellerDashboardSetupUrl } from './connections/rovantaUrls';
import { useConnectionCheck } from './connections/useConnectionCheck';
import type { RovantaOnboardingStep } from './rovantaOnboardingSteps';

interface RovantaOnboardingScope {
  /** The step of the page in front. */
  currentStep$: BehaviorSubject<RovantaOnboardingStep>;
  /** Whether the bottom button's action is running. */
  loading$: BehaviorSubject<boolean>;
  /** Whether the e-mail was sent since the flow was opened. */
  setupEmailSent$: BehaviorSubject<boolean>;
  /**
   * Emits when the header's back arrow is pressed: the header is outside the stack, so the page in front must go back.
   */
  goBack$: Subject<void>;
  /** Whether the seller's connections work. Undefined until that is known, null if there are none. */
  isActive?: boolean | null;
  /** Whether the connections were found expired since the flow was opened, even if they work again by now. */
  hadExpired: boolean;
  finish: () => void;
  sendSetupEmail: () => Promise<void>;
}

const RovantaOnboardingContext = createContext<RovantaOnboardingScope | null>(null);

export const useRovantaOnboardingContext = () => {
  const scope = useContext(RovantaOnboardingContext);
  if (!scope) throw new Error('This belongs to the pages of the Rovanta setup.');
  return scope;
};

export const RovantaOnboardingProvider = ({
  isActive: isActiveAtFirst,
  finish,
  children,
}: Pick<RovantaOnboardingScope, 'finish'> & { isActive?: boolean; children?: ReactNode }) => {
  const { storeService } = useServiceFactory();
  const { isActive, hadExpired } = useConnectionCheck(isActiveAtFirst);
  const signals = useStableRef(() => ({
    currentStep$: new BehaviorSubject<RovantaOnboardingStep>('getStarted'),
    loading$: new BehaviorSubject(false),
    setupEmailSent$: new BehaviorSubject(false),
    goBack$: new Subject<void>(),
  }));
  const sendSetupEmail = usePersistFn(async () => {
    const { loading$, setupEmailSent$ } = signals;
    if (loading$.value) return;
    loading$.next(true);
    try {
      await storeService.storeApiControllerSendRovantaEmails({
        sendRovantaEmailRequest: {
          action: SendRovantaEmailRequestActionEnum.FinishViaDesktop,
          link: getRovantaSellerDashboardSetupUrl(),
        },
      });
    } catch (failure) {
      loading$.next(false);
      return onErrorAlert(failure);
    }
    setupEmailSent$.next(true);
    loading$.next(false);
    await showAlert(
      'Email Sent!',
      'Please follow the link in your email to finish rovanta setup in seller dashboard!',
    );
  });
  const scope = useMemo(
    () => ({ ...signals, isActive, hadExpired, finish, sendSetupEmail }),
    [signals, isActive, hadExpired, finish, sendSetupEmail],
  );
  return (
    <RovantaOnboardingContext value={scope}>
      <UserInterfaceIdiomProvider name="seller-application" userInterfaceStyle="dark">
        {children}
      </UserInterfaceIdiomProvider>
    </RovantaOnboardingContext>
  );
};
