import { localBackendUrl } from '@/services/environment';

export interface AnalyticsService {
  endpoint: string;
  writeKey: string;
}

const writeKey = process.env.EXPO_PUBLIC_ANALYTICS_WRITE_KEY;
const endpoint = process.env.EXPO_PUBLIC_ANALYTICS_ENDPOINT || 'https://api.segment.io/v1/batch';

/** Who counts the events of this build; nobody without a key, save the local backend. */
export const analyticsService = (): AnalyticsService | undefined => {
  if (writeKey) return { endpoint, writeKey };
  return localBackendUrl ? { endpoint: `${localBackendUrl}/analytics`, writeKey: 'local' } : undefined;
};
