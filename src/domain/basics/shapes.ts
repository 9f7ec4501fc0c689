/** Whether a value from outside the app has the expected form. */
export type Shape = (value: unknown) => boolean;

export const text: Shape = (value) => typeof value === 'string';
export const number: Shape = Number.isFinite;
/** In JSON a missing value is either null or left out. */
export const nullable =
  (shape: Shape): Shape =>
  (value) =>
    value == null || shape(value);
export const listOf =
  (shape: Shape): Shape =>
  (value) =>
    Array.isArray(value) && value.every((item) => shape(item));
/** An object whose fields have these forms. It may have other fields as well. */
export const record =
  (fields: Record<string, Shape>): Shape =>
  (value) =>
    typeof value === 'object' &&
    value !== null &&
    Object.entries(fields).every(([name, shape]) => shape(Reflect.get(value, name)));
/** An object in which each of these fields is a text or missing. */
export const withTexts = (...names: string[]) =>
  record(Object.fromEntries(names.map((name) => [name, nullable(text)])));
/** An object with the `common` fields and those of its `type`. A type that isn't listed has no further fields. */
export const tagged = (
  common: Record<string, Shape>,
  kinds: Record<string, Record<string, Shape>>,
): Shape => {
  const isCommon = record(common);
  const byType = new Map<unknown, Shape>(
    Object.entries(kinds).map(([type, fields]) => [type, record(fields)]),
  );
  return (value) => isCommon(value) && (byType.get((value as { type?: unknown }).type)?.(value) ?? true);
};
