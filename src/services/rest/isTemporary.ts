import { type APIErrorWrapper, StatusCode } from '@/api/errors';
import { isRefusal } from './isRefusal';

/** Whether the same request may succeed later: the connection was lost, or the server was down or busy. */
export const isTemporary = (failure: unknown) =>
  !isRefusal(failure) || (failure as APIErrorWrapper).status === StatusCode.RESOURCE_EXHAUSTED;
