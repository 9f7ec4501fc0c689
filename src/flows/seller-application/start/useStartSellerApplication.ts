import { useEffect } from 'react';
import { Platform } from 'react-native';
import { asapScheduler, observeOn } from 'rxjs';
import { isSeller } from '@/domain/profile/isSeller';
import { useSellerApplicationContext } from '@/flows/seller-application/SellerApplicationContext';
import { useSellerApplicationNavigation } from '@/flows/seller-application/useSellerApplicationNavigation';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';

/**
 * Returns a function that starts the application. The first page stays mounted below all others, so it also handles the
 * header's back button.
 */
export const useStartSellerApplication = () => {
  const { form, prevStep$ } = useSellerApplicationContext();
  const navigation = useSellerApplicationNavigation();
  const profile = useCurrentUserProfile();
  const sells = !!profile && isSeller(profile);
  const { step } = form.value;

  const sendSellersHome = usePersistFn(() => {
    if (sells && step === 'getStarted') navigation.popTo('home');
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: must run again when `sells` changes
  useEffect(sendSellersHome, [sells, sendSellersHome]);

  useEffect(() => {
    // Go back a moment later: the code page must first note that the user is leaving on purpose.
    const goingBack = prevStep$.pipe(observeOn(asapScheduler)).subscribe(() => navigation.goBack());
    return () => goingBack.unsubscribe();
  }, [prevStep$, navigation]);

  return () => {
    AnalyticEvents.default.sellerApplicationGetStartedButtonPressed({ platform: Platform.OS });
    if (sells) navigation.popTo('home');
    else navigation.push('_accountInfo');
  };
};
