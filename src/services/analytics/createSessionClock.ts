const LONGEST_BREAK = 5 * 60_000;

/** Returns a function that returns the session id for an event's time: the time at which the session began. */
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
