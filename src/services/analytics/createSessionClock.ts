const LONGEST_BREAK = 5 * 60_000;

/**
 * Returns a function that takes an event's time and returns the start time of its session, which is also the session's
 * id.
 */
export const createSessionClock = () => {
  let start = 0;
  let latest = 0;
  return (at: Date) => {
    const now = at.getTime();
    if (now - latest > LONGEST_BREAK) start = now;
    latest = now;
    return start;
  };
};
