import { format } from 'date-fns/format';

/** Says "noon" and "midnight" in their own minute only: the library's pattern would for the whole hour. */
export const formatTipDate = (instant: Date) =>
  format(instant, `MMM dd yyyy hh:mm ${instant.getMinutes() ? 'aa' : 'bb'}`);
