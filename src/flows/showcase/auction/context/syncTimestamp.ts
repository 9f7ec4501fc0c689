import { timestampFromDate } from '@/services/converters/timestampFromDate';
import { services } from '@/services/registry/services';

const askServer = async (askedAt: number) => {
  try {
    const { timestamp } = await services.commonService.commonsApiControllerGetServerTimestamp();
    const serverTimestamp = timestampFromDate(timestamp)?.toMillis() ?? Date.now();
    return { latency: Date.now() - askedAt, serverTimestamp };
  } catch (failure) {
    // biome-ignore lint/suspicious/noConsole: the countdown goes on by the device's own clock
    console.error('error get server timestamp: ', failure);
    return { latency: 0, serverTimestamp: Date.now() };
  }
};

/** Reads the server's clock beside the device's own. Never fails. */
export const syncTimestamp = async () => {
  const { latency, serverTimestamp } = await askServer(Date.now());
  const clientTimestamp = Date.now();
  return {
    serverTimestamp,
    clientTimestamp,
    latency,
    difference: Math.abs(clientTimestamp - serverTimestamp),
  };
};
