/** Matches the mention that is being written at the end of a text. */
export const mentionRegex = /@[^ ]*$/;
