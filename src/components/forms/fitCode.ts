/**
 * Trims a typed or pasted code and limits its length. Don't set the field's `maxLength` instead: it cuts the text
 * before it is trimmed, so a code that was pasted with a leading space would lose its last character.
 */
export const fitCode = (text: string, length: number) => text.trim().slice(0, length);
