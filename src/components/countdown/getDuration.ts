/** Whole units. Those of a negative time are negative too. */
export interface Duration {
  daysRound: number;
  hoursRound: number;
  minutesRound: number;
  secondsRound: number;
}

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

export const getDuration = (seconds: number | null | undefined): Duration | undefined => {
  if (typeof seconds !== 'number' || Number.isNaN(seconds) || seconds === Number.POSITIVE_INFINITY)
    return undefined;
  const time = Math.abs(seconds);
  const signed = (units: number) => (seconds < 0 && units ? -units : units);
  return {
    daysRound: signed(Math.floor(time / DAY)),
    hoursRound: signed(Math.floor((time % DAY) / HOUR)),
    minutesRound: signed(Math.floor((time % HOUR) / MINUTE)),
    secondsRound: signed(Math.floor(time % MINUTE)),
  };
};
