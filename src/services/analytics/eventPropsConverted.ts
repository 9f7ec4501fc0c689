const snakeCase = (key: string) =>
  key
    .replace(/[^a-z][a-z]*/g, (run, start: number) => {
      const first = run.charAt(0).replace(/[A-Z]/, (letter) => letter.toLowerCase());
      return (start > 0 ? '_' : '') + first + run.slice(1);
    })
    .replace(/_{2,}/g, '_')
    .replace(/^_/, '')
    .replace(/_$/, '');

/** Converts the property names to snake_case, but not those of nested objects. */
export const eventPropsConverted = <Properties extends object>(properties?: Properties) => {
  if (!properties) return properties;
  const converted: Record<string, unknown> = {};
  for (const key in properties) converted[snakeCase(key)] = properties[key];
  return converted;
};
