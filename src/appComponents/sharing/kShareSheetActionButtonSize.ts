/** The diameter of a share button, in design units. */
export const kShareSheetActionButtonSize = 42;
