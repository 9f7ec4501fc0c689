import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { useLoadAhead } from '@/components/navigation/useLoadAhead';
import { usePersistFn } from '@/services/async/usePersistFn';

export const useShowPurchaseFailure = () => {
  const navigation = useShowCaseActionScreensNavigation();
  useLoadAhead(() => import('./PurchaseFailedPageContent'));
  return usePersistFn((error: unknown) => navigation.push('_purchaseFailed', { error }));
};
