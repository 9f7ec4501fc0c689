import { useRef, useState } from 'react';
import { usePersistFn } from '@/services/async/usePersistFn';
import { areConnectionsWorking } from '@/services/postLinks/areConnectionsWorking';
import { rovantaDebug as debug } from '@/services/postLinks/rovantaDebug';
import { useRovantaService } from '@/services/postLinks/useRovantaService';

/** Whether the seller's auto-reply connections still work; undefined if there are none. */
export const useRovantaConnections = (userId: string | undefined) => {
  const service = useRovantaService();
  const [isActive, setIsActive] = useState<boolean>();
  const checks = useRef(0);

  const fetchConnections = usePersistFn(async () => {
    const check = ++checks.current;
    try {
      const verdict = userId ? await areConnectionsWorking(service) : undefined;
      // A slow check from before a new setup must not call the new connections expired.
      if (check === checks.current) setIsActive(verdict ?? undefined);
    } catch (failure) {
      debug.error('error fetch rovanta connections: ', failure);
    }
  });
  return { isActive, fetchConnections };
};
