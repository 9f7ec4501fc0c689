export type DescriptionSegment =
  { type: 'static'; text: string } | { type: 'placeholder'; name: string; text: string };

/** What stands in place of a name: a text, or a segment as it is. */
export type DescriptionValues = Record<string, string | DescriptionSegment | undefined>;

/** Cuts a description at the names that it gives as "${name}", so that their values can look different. */
export const showModeDescriptionAsSegments = (
  description: string,
  values: DescriptionValues = {},
): DescriptionSegment[] =>
  // The pattern's group puts every second piece between two texts.
  description.split(/\$\{([^}]+)\}/).map((piece, i) => {
    if (i % 2 === 0) return { type: 'static', text: piece };
    const value = values[piece];
    if (typeof value === 'object') return value;
    return { type: 'placeholder', name: piece, text: value || `__${piece}__` };
  });
