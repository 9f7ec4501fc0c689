const snakeCase = (key: string) =>
  key
    .replace(/[^a-z][a-z]*/g, (run, start: number) => {
      const first = run.charAt(0).replace(/[A-Z]/, (letter) => letter.toLowerCase());
      return (start > 0 ? '_' : '') + first + run.slice(1);
    })
    .replace(/_{2,}/g, '_')
    .replace(/^_/, '')
    .replace(/_$/, '');

/** The same values under names in snake_case; records inside keep their own names. */
export const eventPropsConverted = <Properties extends object>(properties?: Properties) => {
  if (!properties) return properties;
  const converted: Record<string, unknown> = {};
  for (const key in properties) converted[snakeCase(key)] = properties[key];
  return converted;
};
