import { makeDebug } from '@/services/debug';

const perf = makeDebug('perf');

/** Prints how long a step of opening the page took, once the function it gives is called. */
export const startStep = (step: string) => {
  const start = Date.now();
  return () => perf('%s: %d ms', step, Date.now() - start);
};
