import { usePersistFn } from '@/services/async/usePersistFn';
import { config } from '@/services/environment';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** Returns a function that resolves to a dashboard URL, which signs the seller in once and opens `pagePath`. */
export const useFetchSellerDashboardOneTimeLoginCode = () => {
  const { userService } = useServiceFactory();
  return usePersistFn(async ({ pagePath }: { pagePath?: string } = {}) => {
    const { code, signature } = await userService.userApiControllerCreateOneTimeLoginCode();
    const url = new URL(config.sellerDashboardUrl);
    url.pathname = '/otclogin';
    url.searchParams.set('c', code);
    url.searchParams.set('s', signature);
    if (pagePath) url.searchParams.set('t', pagePath);
    return url.toString();
  });
};
