/** Says whether a value from outside can be used. */
export type Shape = (value: unknown) => boolean;

export const text: Shape = (value) => typeof value === 'string';
export const number: Shape = Number.isFinite;
export const optional =
  (shape: Shape): Shape =>
  (value) =>
    value === undefined || shape(value);
/** JSON writes what is missing as null, or not at all. */
export const nullable =
  (shape: Shape): Shape =>
  (value) =>
    value == null || shape(value);
export const listOf =
  (shape: Shape): Shape =>
  (value) =>
    Array.isArray(value) && value.every((item) => shape(item));
/** Fields that are not named may hold anything. */
export const record =
  (fields: Record<string, Shape>): Shape =>
  (value) =>
    typeof value === 'object' &&
    value !== null &&
    Object.entries(fields).every(([name, shape]) => shape(Reflect.get(value, name)));
/** Texts under these names, as far as they are there. */
export const withTexts = (...names: string[]) =>
  record(Object.fromEntries(names.map((name) => [name, nullable(text)])));
/** A record with `common` fields and those of its `type`. A type that is not named has no further ones. */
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
