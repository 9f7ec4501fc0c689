import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useSellerOnboardingContext } from '@/appComponents/sellerOnboarding/SellerOnboardingContext';
import type { SellerOnboardingParams } from '@/components/navigation/routes';
import { useAutoUpdatingRef } from '@/services/observables/useAutoUpdatingRef';

/** Delay before `onContinue`, in ms. It may open another page, so the checklist must have left the stack first. */
const CONTINUE_DELAY = 100;

/**
 * Returns a function that closes the checklist with a result. The checklist also closes as soon as the profile says
 * that it is completed. In both cases `onContinue` is called once; after going back, it isn't. Without `canGoBack` the
 * page can't be left before the completion.
 */
export const useCloseCheckList = ({ canGoBack, onContinue }: SellerOnboardingParams) => {
  const navigation = useNavigation();
  const { sellerOnboardingCompleted } = useSellerOnboardingContext();
  const [asked, close] = useState<boolean>();
  const mayLeave = canGoBack || sellerOnboardingCompleted;
  const latest = useAutoUpdatingRef({ mayLeave, onContinue });
  /** Set when the page starts to close. Has no `result` if the seller went back. */
  const ending = useRef<{ result?: boolean }>(undefined);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (latest.current.mayLeave) ending.current ??= {};
        else event.preventDefault();
      }),
    [navigation, latest],
  );

  const result = sellerOnboardingCompleted || asked;
  useEffect(() => {
    if (result === undefined || !mayLeave || ending.current) return;
    ending.current = { result };
    // With this `target` the flow itself is removed, whatever is open on top of this page or of the flow.
    const flow = navigation.getParent();
    flow?.dispatch({ ...StackActions.pop(), target: flow.getState().key });
  }, [result, mayLeave, navigation]);

  useEffect(
    () => () => {
      const result = ending.current?.result;
      if (result !== undefined) setTimeout(() => latest.current.onContinue?.(result), CONTINUE_DELAY);
    },
    [latest],
  );
  return close;
};
