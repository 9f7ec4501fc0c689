import { useEffect } from 'react';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

/** Opens the page about a failure. Its code comes with the caller's page: the line may be down when it is needed. */
export const useShowPurchaseFailure = () => {
  const navigation = useShowCaseActionScreensNavigation();
  useEffect(() => {
    import('./PurchaseFailedPageContent').catch(onErrorIgnore);
  }, []);
  return usePersistFn((error: unknown) => navigation.push('_purchaseFailed', { error }));
};
