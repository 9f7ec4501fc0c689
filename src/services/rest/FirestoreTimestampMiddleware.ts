import type { Middleware, ResponseContext } from '@/api';
import { timeStampFrom } from '@/services/cloud';

export class FirestoreTimestampMiddleware implements Middleware {
  async post({ response }: ResponseContext): Promise<undefined> {
    const read = response.json.bind(response);
    response.json = async () => transcodeTimestamp(await read());
  }
}

/** Turns the timestamps in parsed JSON into the database's own `Timestamp` objects. */
export const transcodeTimestamp = <T>(value: T): T => transcode(value) as T;

const transcode = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(transcode);
  if (typeof value !== 'object' || value === null) return value;
  return (
    timestampIn(value) ??
    Object.fromEntries(Object.entries(value).map(([name, field]) => [name, transcode(field)]))
  );
};

/** The server writes the names with an underscore; newer clients add a type. */
const timestampFields = new Set(['seconds', 'nanoseconds', '_seconds', '_nanoseconds', 'type']);

const timestampIn = (record: object) => {
  const written: Record<string, unknown> = { ...record };
  const { seconds = written._seconds, nanoseconds = written._nanoseconds } = written;
  if (typeof seconds !== 'number' || typeof nanoseconds !== 'number') return undefined;
  const isTimestamp = Object.keys(record).every((name) => timestampFields.has(name));
  return isTimestamp ? timeStampFrom({ seconds, nanoseconds }) : undefined;
};
