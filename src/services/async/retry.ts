import { sleep } from './sleep';

type Delay = 'fixed' | 'exponential-backoff' | ((attempt: number) => number);

const waits = {
  fixed: () => 1000,
  'exponential-backoff': (attempt: number) => 500 * 2 ** attempt,
};

/** Calls `fn` until it succeeds, at most `times` times, and then rejects with the last failure. */
export const retry = async <T>(
  fn: (attempt: number) => Promise<T>,
  times = 3,
  delay: Delay = 'exponential-backoff',
): Promise<T> => {
  const waitAfter = typeof delay === 'function' ? delay : waits[delay];
  for (let attempt = 0; ; attempt++) {
    try {
      return await fn(attempt);
    } catch (error) {
      if (attempt + 1 >= times) throw error;
      await sleep(waitAfter(attempt));
    }
  }
};
