import { usePersistFn } from '@/services/async/usePersistFn';
import { config } from '@/services/environment';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** Gives an address that signs the seller in to the dashboard, once, and leads to the page asked for. */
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
