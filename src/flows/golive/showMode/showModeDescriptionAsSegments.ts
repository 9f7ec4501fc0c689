export type DescriptionSegment =
  { type: 'static'; text: string } | { type: 'placeholder'; name: string; text: string };

/** The value of each placeholder, by its name: a text or a complete segment. */
export type DescriptionValues = Record<string, string | DescriptionSegment | undefined>;

/** Splits a description at its "${name}" placeholders, so that their values can be styled differently. */
export const showModeDescriptionAsSegments = (
  description: string,
  values: DescriptionValues = {},
): DescriptionSegment[] =>
  // The pattern has a group, so `split` also returns the names: every second piece is one.
  description.split(/\$\{([^}]+)\}/).map((piece, i) => {
    if (i % 2 === 0) return { type: 'static', text: piece };
    const value = values[piece];
    if (typeof value === 'object') return value;
    return { type: 'placeholder', name: piece, text: value || `__${piece}__` };
  });
