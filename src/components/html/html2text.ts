/** Strips the tags from an HTML text, and reduces longer white space to a single space. */
export const html2text = (html: string | null | undefined) =>
  (html ?? '')
    .replace(/<[^>]+>/g, '')
    .trim()
    .replace(/\s{2,}/g, ' ')
    .trim();
