import type { copyText as copyOnPhone } from './copyText';

/** Returns whether the browser has copied the text. */
const copySelected = (text: string) => {
  const field = document.createElement('textarea');
  field.value = text;
  document.body.append(field);
  field.select();
  const isCopied = document.execCommand('copy');
  field.remove();
  return isCopied;
};

export const copyText: typeof copyOnPhone = async (text) => {
  const toBlob = async () => new Blob([await text], { type: 'text/plain' });
  try {
    // After `writeText` Safari can still open a window, as parcel tracking does. After `write` it can't.
    if (typeof text === 'string') await navigator.clipboard.writeText(text);
    else await navigator.clipboard.write([new ClipboardItem({ 'text/plain': toBlob() })]);
  } catch {
    // `navigator.clipboard` is missing on a page without HTTPS.
    if (!copySelected(await text)) throw new Error('The clipboard did not take the text.');
  }
};
