/** The widest a phone's page gets when a wide layout shows it in a card. */
export const MAX_WIDTH_IN_DESKTOP = 375;
