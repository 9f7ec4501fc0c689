/** The colour of countdowns during their last seconds. */
export const lastSecondsColor = '#F469A8';
