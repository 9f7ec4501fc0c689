import { memoize } from '@/services/async/memoize';
import { retry } from '@/services/async/retry';
import { openCloud } from '@/services/cloud';
import { appEnvironment } from '@/services/environment';

/** Our property names, mapped to those that the cloud backend's e-commerce reports expect. */
const commerceNames: Record<string, string> = {
  category: 'item_category',
  name: 'item_name',
  order_id: 'transaction_id',
  product_id: 'item_id',
  query: 'search_term',
  total: 'value',
};

const load = async () => {
  await openCloud();
  const sdk = await import('./cloudAnalyticsSdk');
  return { ...sdk, analytics: sdk.getAnalytics() };
};
/**
 * Tries for about a minute. Calls wait during this time, because some happen only once, such as setting the user's id.
 */
const loadSdk = memoize(() => retry(load, 8));

const withCloudAnalytics = async (use: (sdk: Awaited<ReturnType<typeof loadSdk>>) => void) => {
  // Without this id the cloud backend counts nothing.
  if (!appEnvironment.firebaseConfig.includes('measurementId')) return;
  use(await loadSdk());
};

export const forwardToCloudAnalytics = {
  track: (event: string, properties: object = {}) =>
    withCloudAnalytics(({ analytics, logEvent }) => {
      const renamed = Object.entries(properties).map(([name, value]) => [commerceNames[name] ?? name, value]);
      logEvent(analytics, event.replace(/[^A-Za-z0-9]/g, '_'), Object.fromEntries(renamed));
    }),
  identify: (uid: string) => withCloudAnalytics(({ analytics, setUserId }) => void setUserId(analytics, uid)),
};
