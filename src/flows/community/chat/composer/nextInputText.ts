/** Return sends, and never adds a line. Deleting back to the end of a pasted line is no Return. */
export const nextInputText = (before: string, changed: string) =>
  /[\n\r]$/.test(changed) && !before.startsWith(changed) ? before : changed;
