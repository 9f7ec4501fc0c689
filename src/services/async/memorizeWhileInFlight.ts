import { isArrayEqual } from '@/domain/basics/isArrayEqual';

/** A call with the same arguments as one that is still running shares its promise. */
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
