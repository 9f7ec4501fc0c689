import { kActionButtonSize } from '@/flows/showcase/auction/ActionButton';

/** The height of a row of the price entry, with the gap below it. */
export const ROW = kActionButtonSize + 5;
/** Four prices and the row that leads to the keypad, which has the same height. */
export const SHEET_HEIGHT = 5 * ROW;
