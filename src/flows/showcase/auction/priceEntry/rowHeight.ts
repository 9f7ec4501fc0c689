import { kActionButtonSize } from '@/flows/showcase/auction/ActionButton';

/** The height of a row of the price entry, with the gap below it. */
export const ROW = kActionButtonSize + 5;
/** The height of the price list: four prices, and the row that opens the keypad. The keypad is as high as the list. */
export const SHEET_HEIGHT = 5 * ROW;
