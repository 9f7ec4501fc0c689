import { kActionButtonSize } from '@/flows/showcase/auction/ActionButton';

/** A row of the price entry with the gap under it. */
export const ROW = kActionButtonSize + 5;
/** Four prices and the way to the keypad; the keypad is as high. */
export const SHEET_HEIGHT = 5 * ROW;
