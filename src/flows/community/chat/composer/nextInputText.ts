/**
 * Removes a line break that was just typed or pasted at the end, because Return sends the message. After a deletion, a
 * trailing line break is kept.
 */
export const nextInputText = (before: string, changed: string) =>
  before.startsWith(changed) ? changed : changed.replace(/(\r\n|[\n\r])$/, '');
