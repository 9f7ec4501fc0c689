import { makeDebug } from '@/services/debug';
import { flagClient } from '@/services/flags/flagClient';
import { AnalyticEvents } from './AnalyticEvents';
import { analyticsService } from './analyticsService';
import { createAnalyticsClient } from './createAnalyticsClient';
import { forwardToCloudAnalytics } from './forwardToCloudAnalytics';
import { trackLifecycle } from './trackLifecycle';

const debug = makeDebug('analytics', true);

let client: ReturnType<typeof createAnalyticsClient> | undefined;

const track = (event: string, properties?: object, at?: Date) => {
  client?.track(event, properties, at);
  forwardToCloudAnalytics
    .track(event, properties)
    .catch((failure) => debug.error('%s is lost: %s', event, failure));
};

/** From now on each event of the bus is sent to whoever counts them. */
export const setupAnalytics = () => {
  // Begun here, the flags are there by the time that the first screen asks for them.
  void flagClient.open();
  const service = analyticsService();
  if (!service) return;
  client = createAnalyticsClient(service);
  trackLifecycle({ track, leave: client.leave });
  AnalyticEvents.default.addEventListener(async (event, properties) => {
    const at = new Date();
    await flagClient.open();
    track(event, { ...properties, statsigCustomIDs: ['stableID', flagClient.getStableID()] }, at);
  });
};

/** Signing out leaves the last user: whoever signs in next replaces it. */
export const setAnalyticsUser = (uid?: string) => {
  if (!uid) return;
  client?.identify(uid);
  forwardToCloudAnalytics.identify(uid).catch((failure) => debug.error('%s', failure));
};
