const QUERY = /((?:https?:\/)?\/[^\s?#"]*|^)[?#][^\s"]*/g;

/** Some of the API's paths contain a guest's phone number or a card's token. */
const PRIVATE_PART = /(\/(?:user-phones|payment-method)\/)[^/?#\s"]+/g;

/** Copies plain data, without private path parts in its URLs and without queries, which may contain login tokens. */
export const hideQueries = (value: unknown): unknown => {
  if (typeof value === 'string') return value.replace(QUERY, '$1').replace(PRIVATE_PART, '$1…');
  if (Array.isArray(value)) return value.map(hideQueries);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([name, inner]) => [name, hideQueries(inner)]));
};
