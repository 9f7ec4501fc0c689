type Customizer = (a: unknown, b: unknown) => boolean | undefined;
const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** Identical values, or records with the same keys whose values are identical or declared equal. */
export const isShallowEqual = (a: unknown, b: unknown, customizer?: Customizer) => {
  if (Object.is(a, b)) return true;
  if (!isRecord(a) || !isRecord(b)) return false;
  const keys = Object.keys(a);
  return (
    keys.length === Object.keys(b).length &&
    keys.every((key) => Object.hasOwn(b, key) && (customizer?.(a[key], b[key]) ?? Object.is(a[key], b[key])))
  );
};
