/** Fits typed or pasted text into a mask, in which "9" stands for one digit; what is beyond the mask is dropped. */
export const applyMask = (mask: string, text: string) => {
  let masked = '';
  let rest = text;
  for (const slot of mask) {
    const nextDigit = rest.search(/\d/);
    if (slot === '9') {
      if (nextDigit < 0) break;
      masked += rest[nextDigit];
      rest = rest.slice(nextDigit + 1);
    } else {
      if (rest[0] === slot) rest = rest.slice(1);
      else if (nextDigit < 0) break;
      masked += slot;
    }
  }
  return masked;
};
