/**
 * One run at a time. Calls while one runs share another after it, which knows what has happened meanwhile.
 * `run` never fails.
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
