/** Strips the tags from an HTML text, and reduces longer white space to a single space. */
export const html2text = (html: string | null | undefined) => {
  const text = html ?? '';
  // There are no tags after the last ">". Searching there takes quadratic time: a text full of "<" would freeze the page.
  const end = text.lastIndexOf('>') + 1;
  return (text.slice(0, end).replace(/<[^>]+>/g, '') + text.slice(end))
    .trim()
    .replace(/\s{2,}/g, ' ')
    .trim();
};
