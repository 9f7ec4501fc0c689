import { appEnvironment, localBackendUrl } from '@/services/environment';

export interface AnalyticsService {
  endpoint: string;
  writeKey: string;
}

/** Who counts the events of this build; nobody without a key, save the local backend. */
export const analyticsService = (): AnalyticsService | undefined => {
  const { analyticsWriteKey: writeKey, analyticsEndpoint: endpoint } = appEnvironment;
  if (writeKey) return { endpoint, writeKey };
  return localBackendUrl ? { endpoint: `${localBackendUrl}/analytics`, writeKey: 'local' } : undefined;
};
