/**
 * "1,000" becomes "1000", and "1.000,00" becomes "1000,00". Fields call this on each keystroke: if the comma stayed,
 * deleting a 0 from "1,000" would leave "1,00", which is 1.
 */
export const joinThousands = (text: string) => text.replace(/,(?=\d{3})|\.(?=\d{3}[\d.]*,\d)/g, '');
