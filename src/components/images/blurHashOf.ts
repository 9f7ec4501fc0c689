const ALPHABET = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz#$%*+,-.:;=?@[]^_{|}~';

/** The first character encodes the number of colours, which determines the length. */
const isBlurHash = (text: string) => {
  const size = ALPHABET.indexOf(text.charAt(0));
  const colours = (Math.floor(size / 9) + 1) * ((size % 9) + 1);
  return text.length === 4 + 2 * colours && [...text].every((letter) => ALPHABET.includes(letter));
};

/** Returns the placeholder's BlurHash, which may follow a "#" in the picture's URL, or an empty string. */
export const blurHashOf = (uri: string | null | undefined): string => {
  if (typeof uri !== 'string' || !uri.startsWith('http')) return '';
  const [, fragment = ''] = uri.split('#');
  try {
    const hash = decodeURIComponent(fragment);
    return isBlurHash(hash) ? hash : '';
  } catch {
    return ''; // a stray "%": the picture still loads
  }
};
