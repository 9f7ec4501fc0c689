/** An amount of dollars, rounded to whole cents. */
export const cents = (amount: number) => Math.round(amount * 100) / 100;
