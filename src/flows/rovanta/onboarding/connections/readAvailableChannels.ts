import type { AvailableChannel, Connection } from '@/api/models/postLinks';
import { retry } from '@/services/async/retry';
import type { RovantaAPI } from '@/services/postLinks/RovantaAPI';
import { rovantaDebug as debug } from '@/services/postLinks/rovantaDebug';

const TRIES = 10;

/**
 * Reads the available channels of all connections in parallel. A connection that fails every attempt counts as having
 * none.
 */
export const readAvailableChannels = async (service: RovantaAPI, connections: Connection[]) => {
  const read = ({ id, platform }: Connection) =>
    retry(() => service.connectionsIdAvailableChannelsGet({ id }), TRIES, 'fixed').catch(
      (failure): AvailableChannel[] => {
        debug.error('failed to get available channels of %s connection: %s: ', platform, id, failure);
        return [];
      },
    );
  return (await Promise.all(connections.map(read))).flat();
};
