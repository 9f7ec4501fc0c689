/** How often a row refreshes, in milliseconds. */
export const REFRESH_TIME = 300_000;
