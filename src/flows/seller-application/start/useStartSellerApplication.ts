import { useEffect } from 'react';
import { Platform } from 'react-native';
import { asapScheduler, observeOn } from 'rxjs';
import { isSeller } from '@/domain/profile/isSeller';
import { useSellerApplicationContext } from '@/flows/seller-application/SellerApplicationContext';
import { useSellerApplicationNavigation } from '@/flows/seller-application/useSellerApplicationNavigation';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';

/** The first page stays under all others, so it also answers the header's way back. */
export const useStartSellerApplication = () => {
  const { form, prevStep$ } = useSellerApplicationContext();
  const navigation = useSellerApplicationNavigation();
  const profile = useCurrentUserProfile();
  const sells = !!profile && isSeller(profile);
  const { step } = form.value;

  const sendSellersHome = usePersistFn(() => {
    if (sells && step === 'getStarted') navigation.popTo('home');
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked again whenever the answer may differ
  useEffect(sendSellersHome, [sells, sendSellersHome]);

  useEffect(() => {
    // The code page first has to learn that its reader is leaving on purpose.
    const goingBack = prevStep$.pipe(observeOn(asapScheduler)).subscribe(() => navigation.goBack());
    return () => goingBack.unsubscribe();
  }, [prevStep$, navigation]);

  return () => {
    AnalyticEvents.default.sellerApplicationGetStartedButtonPressed({ platform: Platform.OS });
    if (sells) navigation.popTo('home');
    else navigation.push('_accountInfo');
  };
};
