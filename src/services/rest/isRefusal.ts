import { APIErrorWrapper, StatusCode } from '@/api/errors';

/** The server has said no. After a lost connection, or a gateway that gave up, nobody knows what it has done. */
export const isRefusal = (failure: unknown) =>
  failure instanceof APIErrorWrapper &&
  failure.status !== StatusCode.DEADLINE_EXCEEDED &&
  failure.status !== StatusCode.UNKNOWN;
