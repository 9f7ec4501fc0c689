import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { isDoneAlready } from '@/services/rest/isDoneAlready';
import { useLogout } from '@/services/session/useLogout';

/**
 * Returns a function that closes every page, requests the deletion of the account and signs out. An earlier request for
 * the deletion doesn't count as a failure.
 */
export const useDeleteCurrentAccount = () => {
  const rootStack = useRootNavigation();
  const { deleteAccountService } = useServiceFactory();
  const logout = useLogout();
  return async () => {
    if (rootStack.canGoBack()) rootStack.popToTop();
    try {
      await deleteAccountService.deleteAccountApplicationApiControllerCreateDeleteApplication();
    } catch (failure) {
      if (!isDoneAlready(failure)) throw failure;
    }
    await logout({ safeForNavigate: true });
  };
};
