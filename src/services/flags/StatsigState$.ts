import { BehaviorSubject } from 'rxjs';
import type { StatsigState } from '@/domain/flags/StatsigState';
import type { FlagUser } from './flagUsers';

export const StatsigState$ = new BehaviorSubject<StatsigState>('Loading');

/** The user whose flags the client was last asked to load. */
export const StatsigUser$ = new BehaviorSubject<FlagUser>({});
