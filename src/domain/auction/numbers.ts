export const isNum = (value: unknown): value is number => typeof value === 'number' && !Number.isNaN(value);

export const num2Str = (value: unknown, fallback = '') => (isNum(value) ? String(value) : fallback);

export const numValOrDefault = (value: unknown, fallback: number, accept?: (value: number) => boolean) =>
  isNum(value) && (accept?.(value) ?? true) ? value : fallback;

/** A bound that isn't a number is ignored. */
export const clamp = (value: number, min?: unknown, max?: unknown) =>
  Math.max(
    numValOrDefault(min, Number.NEGATIVE_INFINITY),
    Math.min(numValOrDefault(max, Number.POSITIVE_INFINITY), value),
  );
