/** Maximum width of a page made for phone layouts, when a wide layout shows it in a card. */
export const MAX_WIDTH_IN_DESKTOP = 375;
