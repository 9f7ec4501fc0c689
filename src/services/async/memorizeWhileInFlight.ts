import { isArrayEqual } from '@/domain/basics/isArrayEqual';

/** Calls with the arguments of one that still runs join it. */
export const memorizeWhileInFlight = <Args extends unknown[], Result>(
  fn: (...args: Args) => Promise<Result>,
) => {
  const running = new Set<{ args: Args; result: Promise<Result> }>();
  return (...args: Args): Promise<Result> => {
    for (const call of running) if (isArrayEqual(call.args, args)) return call.result;
    const call = { args, result: fn(...args) };
    const forget = () => running.delete(call);
    running.add(call);
    call.result.then(forget, forget);
    return call.result;
  };
};
