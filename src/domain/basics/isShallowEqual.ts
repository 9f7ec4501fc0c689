type Customizer = (a: unknown, b: unknown) => boolean | undefined;
const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** Shallow equality. `customizer` may decide about a field; if it returns undefined, the values must be identical. */
export const isShallowEqual = (a: unknown, b: unknown, customizer?: Customizer) => {
  if (Object.is(a, b)) return true;
  if (!isRecord(a) || !isRecord(b)) return false;
  const keys = Object.keys(a);
  return (
    keys.length === Object.keys(b).length &&
    keys.every((key) => Object.hasOwn(b, key) && (customizer?.(a[key], b[key]) ?? Object.is(a[key], b[key])))
  );
};
