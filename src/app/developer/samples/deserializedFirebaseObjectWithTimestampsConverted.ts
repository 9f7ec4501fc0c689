import { timeStampFrom } from '@/services/cloud';

interface SerializedTimestamp {
  _seconds: number;
  _nanoseconds: number;
}

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;
const isSerializedTimestamp = (value: object): value is SerializedTimestamp =>
  '_seconds' in value &&
  typeof value._seconds === 'number' &&
  '_nanoseconds' in value &&
  typeof value._nanoseconds === 'number';

/** Converts the timestamps of a JSON export back to `Timestamp`, in place, except for direct elements of an array. */
export const deserializedFirebaseObjectWithTimestampsConverted = <Value>(value: Value): Value => {
  if (!isObject(value)) return value;
  for (const [key, inner] of Object.entries(value)) {
    if (!isObject(inner)) continue;
    if (isSerializedTimestamp(inner) && !Array.isArray(value))
      Reflect.set(value, key, timeStampFrom({ seconds: inner._seconds, nanoseconds: inner._nanoseconds }));
    else deserializedFirebaseObjectWithTimestampsConverted(inner);
  }
  return value;
};
