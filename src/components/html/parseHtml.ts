import { decodeHTML, decodeHTMLAttribute } from 'entities/decode';

export interface HtmlElement {
  tag: string;
  /** The URLs of a link and of a picture, unchecked. */
  href?: string;
  src?: string;
  children: HtmlNode[];
}
export type HtmlNode = string | HtmlElement;

/**
 * Matches one tag, comment or piece of text. Takes linear time for any text, because an unclosed comment lasts until
 * the end, as in browsers, and the lookahead keeps a tag's name whole. A script, style or title is a single token,
 * because "<!--" doesn't begin a comment inside it.
 */
const TOKEN =
  /<!--(?:-?>|.*?(?:--!?>|$))|<(script|style|title)(?![a-z0-9])[^<>]*>.*?(?:<\/\1[^<>]*>|$)|<(\/?)([a-z][a-z0-9]*)(?![a-z0-9])((?:"[^"]*"|'[^']*'|[^'"<>])*)>|[^<]+|</gis;
/**
 * Elements nested deeper than this become siblings, because rendering some 2000 nested elements overflows the stack.
 */
const DEEPEST = 100;
const emptyTags = new Set(['br', 'img', 'hr', 'col', 'input', 'meta', 'link', 'source', 'wbr']);
/** These elements are dropped with all their content. */
const silentTags = new Set([
  'script',
  'style',
  'head',
  'title',
  'colgroup',
  'iframe',
  'noscript',
  'template',
  'object',
]);
/** Their end tags are optional: "<li>a<li>b" is two items. */
const siblings = new Set(['p', 'li', 'tr', 'td', 'th', 'dt', 'dd']);

const attribute = (name: string, attributes: string) => {
  const [, double, single, bare] =
    new RegExp(`(?:^|\\s)${name}\\s*=\\s*(?:"([^"]*)"|'([^']*)'|([^\\s"'>]+))`, 'i').exec(attributes) ?? [];
  const value = double ?? single ?? bare;
  return value === undefined ? undefined : decodeHTMLAttribute(value).trim();
};

/** Parses sellers' HTML into a tree of tags, texts and URLs. Everything else is dropped, so no code in it can run. */
export const parseHtml = (html: string): HtmlNode[] => {
  const root: HtmlElement = { tag: '', children: [] };
  const open = [root];
  let silent: string | undefined;
  for (const [token, , slash, name, attributes = ''] of html.matchAll(TOKEN)) {
    const tag = name?.toLowerCase();
    if (silent) {
      if (slash && tag === silent) silent = undefined;
      continue;
    }
    const parent = open.at(-1) ?? root;
    if (!tag) {
      if (token === '<' || !token.startsWith('<'))
        parent.children.push(decodeHTML(token.replace(/[^\S\u00a0]+/g, ' ')));
    } else if (slash) {
      const at = open.findLastIndex((element) => element.tag === tag);
      if (at > 0) open.splice(at);
    } else if (silentTags.has(tag)) {
      silent = tag;
    } else {
      if (siblings.has(tag) && parent.tag === tag) open.pop();
      const element = {
        tag,
        href: attribute('href', attributes),
        src: attribute('src', attributes),
        children: [],
      };
      open.at(-1)?.children.push(element);
      if (!emptyTags.has(tag) && !attributes.endsWith('/') && open.length < DEEPEST) open.push(element);
    }
  }
  return root.children;
};
