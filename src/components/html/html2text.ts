/** An HTML text in one plain line. */
export const html2text = (html: string | null | undefined) =>
  (html ?? '')
    .replace(/<[^>]+>/g, '')
    .trim()
    .replace(/\s{2,}/g, ' ')
    .trim();
