import { privateParameters } from '@/services/linking/withoutSignInSecrets';

const isTimestamp = (value: object): value is { toDate(): Date } =>
  'toDate' in value && typeof value.toDate === 'function';

/** Returns what reports may contain of a page's parameters: plain values, but no records, functions or private data. */
export const sensitizeParams = (value: unknown, depth = 1): unknown => {
  if (typeof value === 'number') return Number.isFinite(value) ? value : undefined;
  if (value === null || ['undefined', 'string', 'boolean'].includes(typeof value)) return value;
  if (typeof value !== 'object') return undefined;
  if (isTimestamp(value)) return value.toDate().toISOString();
  if (depth === 0) return undefined;
  if (Array.isArray(value)) return value.map((item) => sensitizeParams(item, depth - 1));
  return Object.fromEntries(
    Object.entries(value)
      .map(([name, inner]) => [name, sensitizeParams(inner, depth - 1)])
      .filter(([name, safe]) => !privateParameters.includes(String(name)) && typeof safe !== 'object'),
  );
};
