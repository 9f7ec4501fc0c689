import type { RovantaAPI } from './RovantaAPI';
import { rovantaDebug as debug } from './rovantaDebug';

/** Whether the seller's auto-reply connections still work: the first one speaks for all. Null without any. */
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
