/** Maximum width of a phone's page that a wide layout shows in a card. */
export const MAX_WIDTH_IN_DESKTOP = 375;
