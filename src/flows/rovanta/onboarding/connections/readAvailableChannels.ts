import type { AvailableChannel, Connection } from '@/api/models/postLinks';
import { retry } from '@/services/async/retry';
import type { RovantaAPI } from '@/services/postLinks/RovantaAPI';
import { rovantaDebug as debug } from '@/services/postLinks/rovantaDebug';

const TRIES = 10;

/** Asks all connections at once and keeps their order. One that fails every try counts as reaching nothing. */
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
