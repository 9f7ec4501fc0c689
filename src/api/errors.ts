export const UNREACHABLE = 'The server cannot be reached. Please check your connection and try again.';

/** The API's names for the kinds of failure. */
export const StatusCode = {
  OK: 'OK',
  CANCELLED: 'CANCELLED',
  UNKNOWN: 'UNKNOWN',
  INVALID_ARGUMENT: 'INVALID_ARGUMENT',
  DEADLINE_EXCEEDED: 'DEADLINE_EXCEEDED',
  NOT_FOUND: 'NOT_FOUND',
  ALREADY_EXISTS: 'ALREADY_EXISTS',
  PERMISSION_DENIED: 'PERMISSION_DENIED',
  UNAUTHENTICATED: 'UNAUTHENTICATED',
  RESOURCE_EXHAUSTED: 'RESOURCE_EXHAUSTED',
  FAILED_PRECONDITION: 'FAILED_PRECONDITION',
  ABORTED: 'ABORTED',
  OUT_OF_RANGE: 'OUT_OF_RANGE',
  UNIMPLEMENTED: 'UNIMPLEMENTED',
  INTERNAL: 'INTERNAL',
  UNAVAILABLE: 'UNAVAILABLE',
  DATA_LOSS: 'DATA_LOSS',
  UNPROCESSABLE_ENTITY: 'UNPROCESSABLE_ENTITY',
  UPGRADE_REQUIRED: 'UPGRADE_REQUIRED',
} as const;
export type StatusCode = keyof typeof StatusCode;

/** Values of `reason` in an error's details. They are more precise than its status. */
export const ErrorReasons = {
  AUCTION_LOW_BID_PRICE: 'auction_low_bid_price',
  INVENTORY_SOLD_OUT: 'inventory_sold_out',
  NFT_PERMISSION_DENIED: 'nft_permission_denied',
  PATREON_PERMISSION_DENIED: 'patreon_permission_denied',
  PATREON_SUBSCRIBER_NOT_EXIST: 'patreon_subscriber_not_exist',
  REFERRAL_GIFT_NOT_EXIST: 'referral_gift_not_exist',
  PUBLIC_LISTING_NOT_EXIST: 'public_listing_not_exist',
  REFERRAL_GIFT_NOT_ACTIVE: 'referral_gift_not_active',
  MISSING_PROFILE_INFO: 'missing_profile_info',
  SELLER_BLOCKED: 'SELLER_BLOCKED',
  DUPLICATE_LISTING_EXTERNAL_ID: 'duplicate_listing_external_id',
  GIVEAWAY_CRITERIA_FAILED_ERROR: 'giveaway_criteria_failed_error',
  ORDER_IS_CANCELED: 'order_is_canceled',
  ORDER_HAS_BEEN_SHIPPED: 'order_has_been_shipped',
  ORDER_IS_FULLY_REFUNDED: 'order_is_fully_refunded',
} as const;
export type ErrorReasons = (typeof ErrorReasons)[keyof typeof ErrorReasons];

export interface ErrorInfo {
  '@type': 'type.googleapis.com/google.rpc.ErrorInfo';
  reason: string;
  metadata?: Record<string, string>;
}
export interface BadRequest {
  '@type': 'type.googleapis.com/google.rpc.BadRequest';
  fieldViolations: { field: string }[];
}
export type ErrorDetail = ErrorInfo | BadRequest;

export const isErrorInfo = (detail: ErrorDetail): detail is ErrorInfo =>
  detail['@type'] === 'type.googleapis.com/google.rpc.ErrorInfo';

/** Thrown for every error response, whether a refusal or a server failure. The message can be shown to the user. */
export class APIErrorWrapper extends Error {
  override readonly name = 'APIErrorWrapper';

  constructor(
    readonly status: string,
    message: string,
    readonly details?: ErrorDetail[],
  ) {
    super(message);
  }
}

/** Used when the response doesn't name a status, such as a proxy's error page. */
const statusOfHttp: Record<number, StatusCode> = {
  400: 'INVALID_ARGUMENT',
  401: 'UNAUTHENTICATED',
  403: 'PERMISSION_DENIED',
  404: 'NOT_FOUND',
  409: 'ABORTED',
  422: 'UNPROCESSABLE_ENTITY',
  426: 'UPGRADE_REQUIRED',
  429: 'RESOURCE_EXHAUSTED',
  500: 'INTERNAL',
  501: 'UNIMPLEMENTED',
  503: 'UNAVAILABLE',
  504: 'DEADLINE_EXCEEDED',
};

interface ErrorBody {
  status?: unknown;
  message?: unknown;
  details?: unknown;
}

/** In some bodies `error` is an object with these fields; in others it is a name beside them, or missing. */
export const errorOf = (httpStatus: number, body: (ErrorBody & { error?: ErrorBody | string }) | null) => {
  const { status, message, details } = (typeof body?.error === 'string' ? body : (body?.error ?? body)) ?? {};
  return new APIErrorWrapper(
    typeof status === 'string' ? status : (statusOfHttp[httpStatus] ?? 'UNKNOWN'),
    typeof message === 'string' && message ? message : `The server could not answer (${httpStatus}).`,
    Array.isArray(details) ? details : undefined,
  );
};
