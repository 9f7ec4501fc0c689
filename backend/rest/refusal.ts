import type { BadRequest, ErrorDetail, ErrorInfo, ErrorReasons, StatusCode } from '@/api/errors';
import { CloudError } from '@/wire/cloudError';

/** The HTTP status for each status name in an error response. */
const httpStatus = {
  INVALID_ARGUMENT: 400,
  FAILED_PRECONDITION: 400,
  UNAUTHENTICATED: 401,
  PERMISSION_DENIED: 403,
  NOT_FOUND: 404,
  ALREADY_EXISTS: 409,
  ABORTED: 409,
  RESOURCE_EXHAUSTED: 429,
  INTERNAL: 500,
  UNIMPLEMENTED: 501,
  UNAVAILABLE: 503,
} satisfies Partial<Record<StatusCode, number>>;
type Status = keyof typeof httpStatus;

export class Refusal extends Error {
  constructor(
    readonly status: Status,
    message: string,
    readonly details: ErrorDetail[] = [],
  ) {
    super(message);
  }
}

/** Ends the call: the app gets the status name, a message fit for its user, and the details. */
export function refuse(status: Status, message: string, ...details: ErrorDetail[]): never {
  throw new Refusal(status, message, details);
}

/** An error detail with a reason that the app's code knows and reacts to. */
export const errorInfo = (reason: ErrorReasons, metadata: Record<string, string> = {}): ErrorInfo => ({
  '@type': 'type.googleapis.com/google.rpc.ErrorInfo',
  reason,
  metadata,
});

/** Names the fields of the request that were wrong. */
export const badRequest = (...fields: string[]): BadRequest => ({
  '@type': 'type.googleapis.com/google.rpc.BadRequest',
  fieldViolations: fields.map((field) => ({ field })),
});

const toRefusal = (failure: unknown) => {
  if (failure instanceof Refusal) return failure;
  // The document store has refused a path that became invalid through a value in the request.
  if (failure instanceof CloudError && failure.code === 'invalid-argument')
    return new Refusal('INVALID_ARGUMENT', failure.message);
  console.error(failure);
  return new Refusal('INTERNAL', 'Something went wrong. Please try again.');
};

export const errorResponse = (failure: unknown): Response => {
  const { status, message, details } = toRefusal(failure);
  return Response.json({ error: { status, message, details } }, { status: httpStatus[status] });
};
