import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { BehaviorSubject, type Subject } from 'rxjs';
import type { Form } from '@/components/forms/useForm';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { makeId } from '@/domain/basics/makeId';
import { useStableRef } from '@/services/observables/useStableRef';
import type { SellerApplicationValues } from './form/sellerApplicationFields';
import { useSellerApplicationForm } from './form/useSellerApplicationForm';

interface FlowSignals {
  /** Emits when the header's back button is pressed. */
  prevStep$: Subject<void>;
  submitted$: BehaviorSubject<boolean>;
  headerVisible$: BehaviorSubject<boolean>;
  /** UTM parameters of the campaign that led here, sent with most analytics events. */
  trackingParameters: Record<string, string>;
}

interface SellerApplicationScope extends FlowSignals {
  form: Form<SellerApplicationValues>;
  finish: () => void;
  /** Id of the element that may show a captcha. Each attempt to send a code needs a new element. */
  reCaptchaContainerId$: BehaviorSubject<string>;
}

const SellerApplicationContext = createContext<SellerApplicationScope | null>(null);

export const useSellerApplicationContext = () => {
  const scope = useContext(SellerApplicationContext);
  if (!scope) throw new Error('This belongs to the pages of the seller application.');
  return scope;
};

export const SellerApplicationProvider = ({
  onFinish: finish,
  children,
  prevStep$,
  submitted$,
  headerVisible$,
  trackingParameters,
}: FlowSignals & { onFinish: () => void; children?: ReactNode }) => {
  const form = useSellerApplicationForm();
  const reCaptchaContainerId$ = useStableRef(() => new BehaviorSubject(makeId()));
  const scope = useMemo(
    () => ({
      form,
      finish,
      reCaptchaContainerId$,
      prevStep$,
      submitted$,
      headerVisible$,
      trackingParameters,
    }),
    [form, finish, reCaptchaContainerId$, prevStep$, submitted$, headerVisible$, trackingParameters],
  );
  return (
    <SellerApplicationContext.Provider value={scope}>
      <UserInterfaceIdiomProvider name="seller-application" userInterfaceStyle="dark">
        {children}
      </UserInterfaceIdiomProvider>
    </SellerApplicationContext.Provider>
  );
};
