import { format } from 'date-fns/format';

/** With `bb`, date-fns writes "noon" and "midnight" for the whole hour, so use it only at minute 0. */
export const formatTipDate = (instant: Date) =>
  format(instant, `MMM dd yyyy hh:mm ${instant.getMinutes() ? 'aa' : 'bb'}`);
