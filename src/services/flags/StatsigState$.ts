import { BehaviorSubject } from 'rxjs';
import type { FlagUser } from './flagUsers';

/** "InitializationFinish": the flags are those of the device. "UpdateUserFinish": those of the signed-in user. */
export type StatsigState = 'Loading' | 'InitializationFinish' | 'UpdateUserFinish';

export const StatsigState$ = new BehaviorSubject<StatsigState>('Loading');

/** Whom the client was last given. */
export const StatsigUser$ = new BehaviorSubject<FlagUser>({});
