/** Of everything that counts while the end is near. */
export const lastSecondsColor = '#F469A8';
