import type { RovantaAPI } from './RovantaAPI';
import { rovantaDebug as debug } from './rovantaDebug';

/** Whether the seller's auto-reply connections still work. Checks only the first one. Null if there are none. */
export const areConnectionsWorking = async (service: RovantaAPI) => {
  const [first] = await service.connectionsGet();
  if (!first) return null;
  return service.connectionsIdAvailableChannelsGet({ id: first.id }).then(
    () => true,
    (failure) => {
      debug.error('the connection %s has expired: ', first.id, failure);
      return false;
    },
  );
};
