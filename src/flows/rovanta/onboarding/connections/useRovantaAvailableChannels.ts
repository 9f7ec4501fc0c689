import { useEffect, useState } from 'react';
import type { AvailableChannel } from '@/api/models/postLinks';
import { rovantaDebug as debug } from '@/services/postLinks/rovantaDebug';
import { useRovantaService } from '@/services/postLinks/useRovantaService';
import { readAvailableChannels } from './readAvailableChannels';

interface AvailableChannels {
  loading: boolean;
  /** Undefined if the seller has no connection, or if the connections couldn't be read. */
  availableChannels?: AvailableChannel[];
}

/** The pages and accounts that are available through the seller's connections. Loads them only while `isConnected`. */
export const useRovantaAvailableChannels = (isConnected: boolean) => {
  const service = useRovantaService();
  const [state, setState] = useState<AvailableChannels>({ loading: true });
  useEffect(() => {
    setState({ loading: true });
    if (!isConnected) return;
    const fetchAvailableChannels = async () => {
      const connections = await service.connectionsGet();
      return connections.length ? readAvailableChannels(service, connections) : undefined;
    };
    let isLatest = true;
    fetchAvailableChannels()
      .catch((failure) => void debug.error('failed to get connections: ', failure))
      .then((availableChannels) => isLatest && setState({ loading: false, availableChannels }));
    return () => {
      isLatest = false;
    };
  }, [service, isConnected]);
  return state;
};
