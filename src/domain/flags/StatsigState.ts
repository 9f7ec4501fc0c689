/** "InitializationFinish": the flags are those of the device. "UpdateUserFinish": those of the signed-in user. */
export type StatsigState = 'Loading' | 'InitializationFinish' | 'UpdateUserFinish';
