const QUERY = /((?:https?:\/)?\/[^\s?#"]*|^)[?#][^\s"]*/g;

/** Plain data without the queries of its addresses: they may carry what signs a user in. */
export const hideQueries = (value: unknown): unknown => {
  if (typeof value === 'string') return value.replace(QUERY, '$1');
  if (Array.isArray(value)) return value.map(hideQueries);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([name, inner]) => [name, hideQueries(inner)]));
};
