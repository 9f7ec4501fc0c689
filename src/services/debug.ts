import { appEnvironment } from '@/services/environment';

type Write = (format: string, ...values: unknown[]) => void;
/** Functions among the values are only called if the line is printed. */
export type Debug = Write & Record<'info' | 'success' | 'verbose' | 'warn' | 'error', Write>;

const areas = new Set(appEnvironment.debugAreas);

export const isDebugEnabled = (area: string) => areas.has('*') || areas.has(area);

const asText = (value: unknown, spaces?: number): string => {
  if (typeof value === 'string') return value;
  if (value instanceof Error) return value.stack ?? value.message;
  if (typeof value !== 'object' || value === null) return String(value);
  try {
    return JSON.stringify(value, null, spaces);
  } catch {
    return String(value); // a record that contains itself
  }
};

const placeholders: Record<string, (value: unknown) => string> = {
  '%s': asText,
  '%d': (value) => String(Number(value)),
  '%o': asText,
  '%O': (value) => asText(value, 2),
};

export const formatDebugLine = (format: string, given: unknown[]): string => {
  const values = given.map((value) => (typeof value === 'function' ? value() : value));
  const text = format.replace(/%[sdoO]/g, (mark) =>
    values.length ? (placeholders[mark]?.(values.shift()) ?? mark) : mark,
  );
  return [text, ...values.map((value) => asText(value))].join(' ');
};

const silent = () => {};

/** Creates the logger of a namespace. It can't be enabled or disabled later. */
export const makeDebug = (
  namespace: string,
  enabled = isDebugEnabled(namespace),
  withVerbose = true,
): Debug => {
  const writeTo =
    (level: 'log' | 'info' | 'debug' | 'warn' | 'error'): Write =>
    (format, ...values) =>
      // biome-ignore lint/suspicious/noConsole: this is the one place that prints
      console[level](`[${namespace}] ${formatDebugLine(format, values)}`);
  const when = (on: boolean, write: Write) => (on ? write : silent);
  return Object.assign(when(enabled, writeTo('log')), {
    info: when(enabled, writeTo('info')),
    success: when(enabled, writeTo('log')),
    verbose: when(enabled && withVerbose, writeTo('debug')),
    warn: when(enabled, writeTo('warn')),
    error: when(enabled, writeTo('error')),
  });
};

export const debugFormatTime = (milliseconds: number) => new Date(milliseconds).toISOString().slice(11, 23);
