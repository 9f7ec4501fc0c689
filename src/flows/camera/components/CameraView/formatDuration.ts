const twoDigits = (count: number) => String(count).padStart(2, '0');

/** Returns "01:01" for 61 seconds. Hours aren't shown: after each one, the minutes start at 0 again. */
export const formatDuration = (seconds: number) => {
  const whole = Math.round(seconds);
  return `${twoDigits(Math.floor(whole / 60) % 60)}:${twoDigits(whole % 60)}`;
};
