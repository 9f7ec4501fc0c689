import { useObservable } from '@/services/observables/useObservable';
import { featureFlags } from './featureFlags';

export const useModerationConfig = () => useObservable(featureFlags.moderation$, 'feature-flag.moderation');
