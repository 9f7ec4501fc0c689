/** The tags that descriptions may use. Anything else in angle brackets is plain text. */
const tags = `a abbr address article aside b blockquote body br caption center cite code col colgroup dd del details div
  dl dt em figcaption figure font footer h[1-6] head header hr html i iframe img ins li main mark ol p pre q s script
  section small span strike strong style sub summary sup table tbody td tfoot th thead tr u ul video wbr`;
const tag = new RegExp(`</?(?:${tags.split(/\s+/).join('|')})(?:\\s[^>]*)?/?>`, 'i');

/**
 * Whether the text contains one of these tags. Skips the text after the last ">": each "<" there could cause a search
 * to the end.
 */
export const isHtml = (text: string) => tag.test(text.slice(0, text.lastIndexOf('>') + 1));
