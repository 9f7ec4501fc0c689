/**
 * Caches the promise for each argument without expiry. A rejected promise is dropped, so that the next call tries
 * again.
 */
export const memoize = <Argument = void, Result = unknown>(fn: (argument: Argument) => Promise<Result>) => {
  const results = new Map<Argument, Promise<Result>>();
  return (argument: Argument): Promise<Result> => {
    const known = results.get(argument);
    if (known) return known;
    const result = fn(argument);
    results.set(argument, result);
    result.catch(() => results.delete(argument));
    return result;
  };
};
