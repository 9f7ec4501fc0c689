import { useRef, useState } from 'react';
import { usePersistFn } from '@/services/async/usePersistFn';
import { rovantaDebug as debug } from '@/services/postLinks/rovantaDebug';
import { useRovantaService } from '@/services/postLinks/useRovantaService';

/** Whether the seller's auto-reply connections still work: the first one speaks for all. Unset without any. */
export const useRovantaConnections = (userId: string | undefined) => {
  const service = useRovantaService();
  const [isActive, setIsActive] = useState<boolean>();
  const checks = useRef(0);

  const isWorking = (id: string) =>
    service.connectionsIdAvailableChannelsGet({ id }).then(
      () => true,
      (failure) => {
        debug.error('the connection %s has expired: ', id, failure);
        return false;
      },
    );
  const fetchConnections = usePersistFn(async () => {
    const check = ++checks.current;
    try {
      const [first] = userId ? await service.connectionsGet() : [];
      const verdict = first && (await isWorking(first.id));
      // A slow check from before a new setup must not call the new connections expired.
      if (check === checks.current) setIsActive(verdict);
    } catch (failure) {
      debug.error('error fetch rovanta connections: ', failure);
    }
  });
  return { isActive, fetchConnections };
};
