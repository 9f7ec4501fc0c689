import type { WireDate } from '@/api/models/records';
import { clientNow, cloud, type Timestamp, timeStampFromDate } from '@/services/cloud';
import { makeDebug } from '@/services/debug';

export type TimeInput = WireDate | Timestamp | Date | null | undefined;

const debug = makeDebug('converters');

const isRecordWith = <Field extends string>(value: unknown, ...fields: Field[]) =>
  typeof value === 'object' && value !== null && fields.every((field) => field in value);

export const isFirebaseTimestampObject = (
  value: unknown,
): value is { seconds: number; nanoseconds: number } => isRecordWith(value, 'seconds', 'nanoseconds');

/** BigQuery names the nanoseconds differently. */
export const isFirebaseConvertibleTimestampObjectFromBigQuery = (
  value: unknown,
): value is { seconds: number; nanos: number } => isRecordWith(value, 'seconds', 'nanos');

const convert = (value: NonNullable<TimeInput>): Timestamp => {
  if (value instanceof cloud.Timestamp) return value;
  if (isFirebaseTimestampObject(value)) return new cloud.Timestamp(value.seconds, value.nanoseconds);
  if (isFirebaseConvertibleTimestampObjectFromBigQuery(value))
    return new cloud.Timestamp(value.seconds, value.nanos);
  const date = new Date(typeof value === 'string' && /^\d+$/.test(value) ? Number(value) : value);
  if (Number.isNaN(date.getTime())) throw new RangeError('Not a date');
  return timeStampFromDate(date);
};

/** Converts a time in any format of the API to a database timestamp. An unreadable time becomes the current one. */
export const timestampFromDate = (value: TimeInput): Timestamp | undefined => {
  if (!value) return undefined;
  try {
    return convert(value);
  } catch (failure) {
    debug.error(
      'error occurred while attempting to convert date value %s to firebase timestamp',
      JSON.stringify(value),
      failure,
    );
    return clientNow();
  }
};

export { timestampFromDate as apiServerTimeToAppDate };
