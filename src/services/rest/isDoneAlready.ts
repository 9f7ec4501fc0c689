import { APIErrorWrapper, StatusCode } from '@/api/errors';

/** The server refuses only because the same thing stands there: an earlier try may have lost its answer. */
export const isDoneAlready = (failure: unknown) =>
  failure instanceof APIErrorWrapper
    ? failure.status === StatusCode.ALREADY_EXISTS
    : (failure as { code?: unknown } | null)?.code === 'functions/already-exists';
