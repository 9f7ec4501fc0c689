/** The first character, whole: an emoji is more than one unit of the text. */
export const firstLetterOrEmoji = (text: string) => {
  const [first = ''] = text;
  return first;
};
