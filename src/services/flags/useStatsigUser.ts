import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { StatsigUser$ } from './StatsigState$';

export const useStatsigUser = () => useBehaviorSubject(StatsigUser$)[0];
