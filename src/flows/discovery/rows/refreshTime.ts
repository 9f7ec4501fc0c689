/** How often a row asks anew, in ms. */
export const REFRESH_TIME = 300_000;
