/**
 * Runs `run` one at a time. All calls made during a run share one further run after it, which sees what has changed
 * meanwhile. `run` must never reject.
 */
export const inTurn = (run: () => Promise<void>) => {
  let last = Promise.resolve();
  let waiting: Promise<void> | undefined;
  return (): Promise<void> => {
    waiting ??= last.then(() => {
      waiting = undefined;
      return run();
    });
    last = waiting;
    return waiting;
  };
};
