import { CloudError } from '@/wire/cloudError';
import type { Failure } from '@/wire/protocol';

/** What an app is told. Anything but a refusal is a fault of this backend and belongs into its own log. */
export const toFailure = (failure: unknown): Failure => {
  if (failure instanceof CloudError) return { code: failure.code, message: failure.message };
  console.error(failure);
  return { code: 'internal', message: 'Something went wrong. Please try again.' };
};
