const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Formats milliseconds as "9:59" or "1:01:01". */
export const formatDuration = (milliseconds: number) => {
  const seconds = Math.round(milliseconds / 1000);
  const hours = Math.floor(seconds / 3600);
  const minutes = Math.floor(seconds / 60) % 60;
  return [...(hours ? [hours, twoDigits(minutes)] : [minutes]), twoDigits(seconds % 60)].join(':');
};
