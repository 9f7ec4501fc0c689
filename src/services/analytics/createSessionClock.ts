const LONGEST_BREAK = 5 * 60_000;

/** Names the visit that a moment belongs to, by the time at which it began. */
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
