import { useObservable } from '@/services/observables/useObservable';
import { featureFlags } from './featureFlags';

export const useVideoConfig = () => useObservable(featureFlags.videoConfig, 'feature-flag.video-config');
