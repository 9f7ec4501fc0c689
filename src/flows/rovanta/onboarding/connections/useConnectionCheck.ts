import { useEffect, useState } from 'react';
import { exhaustMap, takeWhile, timer } from 'rxjs';
import { RovantaConnectionStatus } from '@/domain/enums/sellerTools';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { areConnectionsWorking } from '@/services/postLinks/areConnectionsWorking';
import { useRovantaService } from '@/services/postLinks/useRovantaService';
import { useRovantaConnectionStatus } from './useRovantaConnectionStatus';

/** How long to wait before checking expired connections again, in ms. */
const RETRY = 3000;

/**
 * Whether the seller's connections work: undefined until that is known, null without any. The profile still says
 * "success" after they have expired, so this polls the service until they work. `isActive` is the initial value.
 */
export const useConnectionCheck = (isActive?: boolean) => {
  const service = useRovantaService();
  const status = useRovantaConnectionStatus();
  const isConnected = !!status && status !== RovantaConnectionStatus.Error;
  const [isWorking, setIsWorking] = useState<boolean | null | undefined>(isActive);
  const [hadExpired, setHadExpired] = useState(false);
  if (isWorking === false && !hadExpired) setHadExpired(true);
  useEffect(() => {
    if (!isConnected) return;
    const checks = timer(0, RETRY)
      .pipe(
        exhaustMap(() => areConnectionsWorking(service).catch(onErrorIgnore)),
        takeWhile((works) => !works, true),
      )
      .subscribe((works) => works !== undefined && setIsWorking(works));
    return () => checks.unsubscribe();
  }, [isConnected, service]);
  return { isActive: isConnected ? isWorking : undefined, hadExpired };
};
