import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useSellerOnboardingContext } from '@/appComponents/sellerOnboarding/SellerOnboardingContext';
import type { SellerOnboardingParams } from '@/components/navigation/routes';
import { useAutoUpdatingRef } from '@/services/observables/useAutoUpdatingRef';

/** Lets the flow leave the stack before the seller's action opens its own page. In ms. */
const CONTINUE_DELAY = 100;

/**
 * Gives the function that closes the checklist with a result; a reported completion closes it too.
 * Only these two lead to `onContinue`, once. Without `canGoBack` nothing leaves before the completion is reported.
 */
export const useCloseCheckList = ({ canGoBack, onContinue }: SellerOnboardingParams) => {
  const navigation = useNavigation();
  const { sellerOnboardingCompleted } = useSellerOnboardingContext();
  const [asked, close] = useState<boolean>();
  const mayLeave = canGoBack || sellerOnboardingCompleted;
  const latest = useAutoUpdatingRef({ mayLeave, onContinue });
  /** Set by whatever takes the page away first. */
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
    // By its target the flow itself goes, whatever lies over this page or over the flow.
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
