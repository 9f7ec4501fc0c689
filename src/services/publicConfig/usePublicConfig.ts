import { useObservable } from '@/services/observables/useObservable';
import { publicConfigQuery$ } from './publicConfigQuery$';

export const usePublicConfig = () => useObservable(publicConfigQuery$, 'public-config');
