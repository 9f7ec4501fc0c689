import { APIErrorWrapper, StatusCode } from '@/api/errors';

/** Whether the server refused a request only because its result exists, perhaps from an attempt without a response. */
export const isDoneAlready = (failure: unknown) =>
  failure instanceof APIErrorWrapper
    ? failure.status === StatusCode.ALREADY_EXISTS
    : (failure as { code?: unknown } | null)?.code === 'functions/already-exists';
