/** Return sends and adds no line, and a paste goes in without its last line break. Deleting back to one keeps it. */
export const nextInputText = (before: string, changed: string) =>
  before.startsWith(changed) ? changed : changed.replace(/(\r\n|[\n\r])$/, '');
