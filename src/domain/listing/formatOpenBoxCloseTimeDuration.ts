const units = [
  ['hours', 3_600_000],
  ['minutes', 60_000],
  ['seconds', 1000],
] as const;

/** Ends a sentence with the time until an open box closes: " within **2 hours**". Empty once it has closed. */
export const formatOpenBoxCloseTimeDuration = (closeTime: Date | undefined, mark = '**') => {
  const left = closeTime ? closeTime.getTime() - Date.now() : 0;
  const unit = units.find(([, length]) => left >= length);
  return unit ? ` within ${mark}${Math.floor(left / unit[1])} ${unit[0]}${mark}` : '';
};
