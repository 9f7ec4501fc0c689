import { appEnvironment, localBackendUrl } from '@/services/environment';

export interface AnalyticsService {
  endpoint: string;
  writeKey: string;
}

/** Where this build sends its analytics events. Undefined without a write key, unless there is a local backend. */
export const analyticsService = (): AnalyticsService | undefined => {
  const { analyticsWriteKey: writeKey, analyticsEndpoint: endpoint } = appEnvironment;
  if (writeKey) return { endpoint, writeKey };
  return localBackendUrl ? { endpoint: `${localBackendUrl}/analytics`, writeKey: 'local' } : undefined;
};
