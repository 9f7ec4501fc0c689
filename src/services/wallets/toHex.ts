/** A text as wallets take it for signing: its UTF-8 bytes in hexadecimal. */
export const toHex = (text: string) =>
  `0x${Array.from(new TextEncoder().encode(text), (byte) => byte.toString(16).padStart(2, '0')).join('')}`;
