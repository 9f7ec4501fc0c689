import { makeDebug } from '@/services/debug';

const perf = makeDebug('perf');

/** Starts the timing of a step in opening the page. The returned function logs how long the step took. */
export const startStep = (step: string) => {
  const start = Date.now();
  return () => perf('%s: %d ms', step, Date.now() - start);
};
