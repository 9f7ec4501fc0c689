/** Runs immediately, then ignores calls for `window` ms; these return undefined. */
export const throttleLeading = <Args extends unknown[], Result>(
  fn: (...args: Args) => Result,
  window: number,
) => {
  let acceptedAt = Number.NEGATIVE_INFINITY;
  return (...args: Args): Result | undefined => {
    const now = Date.now();
    if (now - acceptedAt < window) return undefined;
    acceptedAt = now;
    return fn(...args);
  };
};
