/** A file as a "data:" URL: private, and often megabytes long. */
const FILE_CONTENT = /\b(data:[^,\s"]{0,100}),[^\s"]*/g;

const WORD = /[^\s"]+/g;
/** From the "?" or "#" after a path to the end of the word. Takes linear time, unlike a search that begins at each slash. */
const withoutQuery = (word: string) => word.replace(/^([^/]*\/[^?#]*)[?#].*/s, '$1');

/** Some of the API's paths contain a guest's phone number or a card's token. */
const PRIVATE_PART = /(\/(?:user-phones|payment-method)\/)[^/?#\s"]+/g;

/** Copies plain data, without private path parts in its URLs and without queries, which may contain login tokens. */
export const hideQueries = (value: unknown): unknown => {
  if (typeof value === 'string')
    return value
      .replace(FILE_CONTENT, '$1,…')
      .replace(/^[?#][^\s"]*/, '')
      .replace(WORD, withoutQuery)
      .replace(PRIVATE_PART, '$1…');
  if (Array.isArray(value)) return value.map(hideQueries);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([name, inner]) => [name, hideQueries(inner)]));
};
