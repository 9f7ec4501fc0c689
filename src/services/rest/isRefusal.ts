import { APIErrorWrapper, StatusCode } from '@/api/errors';

/** A server that broke down, or a gateway that gave up on it: nobody knows what was done. */
const silences: string[] = [
  StatusCode.INTERNAL,
  StatusCode.UNAVAILABLE,
  StatusCode.DEADLINE_EXCEEDED,
  StatusCode.UNKNOWN,
];

/** The server has said no, and done nothing. Without a connection it has said neither. */
export const isRefusal = (failure: unknown) =>
  failure instanceof APIErrorWrapper && !silences.includes(failure.status);
