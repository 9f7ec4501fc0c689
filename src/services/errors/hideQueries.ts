const QUERY = /((?:https?:\/)?\/[^\s?#"]*|^)[?#][^\s"]*/g;

/** The API takes a guest's number and a card's token as parts of a path. */
const PRIVATE_PART = /(\/(?:user-phones|payment-method)\/)[^/?#\s"]+/g;

/** Plain data without the queries of its addresses, which may carry what signs a user in, and without private parts. */
export const hideQueries = (value: unknown): unknown => {
  if (typeof value === 'string') return value.replace(QUERY, '$1').replace(PRIVATE_PART, '$1…');
  if (Array.isArray(value)) return value.map(hideQueries);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([name, inner]) => [name, hideQueries(inner)]));
};
