import { useObservable } from '@/services/observables/useObservable';
import { featureFlags } from './featureFlags';

export const useDiscoveryConfig = () => useObservable(featureFlags.discovery$, 'feature-flag.discovery');
