import { BehaviorSubject } from 'rxjs';
import type { StatsigState } from '@/domain/flags/StatsigState';
import type { FlagUser } from './flagUsers';

export const StatsigState$ = new BehaviorSubject<StatsigState>('Loading');

/** Whom the client was last given. */
export const StatsigUser$ = new BehaviorSubject<FlagUser>({});
