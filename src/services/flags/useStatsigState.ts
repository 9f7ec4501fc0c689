import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { StatsigState$ } from './StatsigState$';

export const useStatsigState = () => useBehaviorSubject(StatsigState$)[0];
