import { joinThousands } from './joinThousands';

/** Reads an amount as people write it: "$1,250.00" is 1250, and "12,50" is 12.5. NaN where there is no number. */
export const readAmount = (text: string) =>
  Number.parseFloat(joinThousands(text.replace(/[$\s]/g, '')).replace(/[.,]+/, '.'));
