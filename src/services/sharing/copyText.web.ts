import type { copyText as copyOnPhone } from './copyText';

/** Tells whether the browser did it. */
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
    // After this Safari still opens a window, as a parcel's tracking does; after the other one it doesn't.
    if (typeof text === 'string') await navigator.clipboard.writeText(text);
    else await navigator.clipboard.write([new ClipboardItem({ 'text/plain': toBlob() })]);
  } catch {
    // A page without a secure address has no `navigator.clipboard`.
    if (!copySelected(await text)) throw new Error('The clipboard did not take the text.');
  }
};
