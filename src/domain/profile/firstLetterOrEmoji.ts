/** Returns the first character. `text[0]` would cut an emoji in half. */
export const firstLetterOrEmoji = (text: string) => {
  const [first = ''] = text;
  return first;
};
