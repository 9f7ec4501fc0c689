import { useCallback, useMemo } from 'react';
import { NEVER, switchMap, timer } from 'rxjs';
import { useObservable } from '@/services/observables/useObservable';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { createRovantaClient } from './createRovantaClient';
import { rovantaDebug as debug } from './rovantaDebug';

const HOUR = 3_600_000;

/** Emits null when a request fails, since the previous token is about to expire. */
const hourlyToken$ = (fetchAccessToken: () => Promise<string>) =>
  timer(0, HOUR).pipe(
    switchMap(() => {
      debug('fetching the access token');
      return fetchAccessToken().catch((failure) => {
        debug.error('failed to fetch the access token: ', failure);
        return null;
      });
    }),
  );

/** The signed-in seller's client. Each token, even the first one, creates a new client object. */
export const useRovantaService = () => {
  const sellerId = useCurrentUserId();
  const { storeService } = useServiceFactory();
  const fetchAccessToken = useCallback(async () => {
    // Without a seller id, the operation throws before it sends anything.
    const request = { sellerId: sellerId as string };
    return (await storeService.storeApiControllerGetQuorviaShopKesLinkToken(request)).token;
  }, [storeService, sellerId]);
  const token = useObservable(
    () => (sellerId ? hourlyToken$(fetchAccessToken) : NEVER),
    `zq-shop-access-token-${sellerId}`,
    null,
  );
  return useMemo(() => createRovantaClient(token || fetchAccessToken), [token, fetchAccessToken]);
};
