import { APIErrorWrapper, StatusCode } from '@/api/errors';

/** Statuses of a crashed server, or of a gateway that gave up waiting for it: the request may have been carried out. */
const silences: string[] = [
  StatusCode.INTERNAL,
  StatusCode.UNAVAILABLE,
  StatusCode.DEADLINE_EXCEEDED,
  StatusCode.UNKNOWN,
];

/** Whether the server has refused a request, and so changed nothing. False if the response was lost. */
export const isRefusal = (failure: unknown) =>
  failure instanceof APIErrorWrapper && !silences.includes(failure.status);
