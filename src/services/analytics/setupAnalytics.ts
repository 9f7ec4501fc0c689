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

/** Starts to forward every analytics event to the analytics service and the cloud backend. */
export const setupAnalytics = () => {
  // Load the feature flags early, so that they are ready when the first screen reads them.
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

/** Ignores a sign-out: events belong to the last user until another one signs in. */
export const setAnalyticsUser = (uid?: string) => {
  if (!uid) return;
  client?.identify(uid);
  forwardToCloudAnalytics.identify(uid).catch((failure) => debug.error('%s', failure));
};
