const twoDigits = (count: number) => String(count).padStart(2, '0');

/** 61 seconds read "01:01". The minutes begin anew with each hour. */
export const formatDuration = (seconds: number) => {
  const whole = Math.round(seconds);
  return `${twoDigits(Math.floor(whole / 60) % 60)}:${twoDigits(whole % 60)}`;
};
