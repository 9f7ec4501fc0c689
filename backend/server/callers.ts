import type { IncomingHttpHeaders } from 'node:http';

const LOCAL_HOST = /^(localhost|127\.0\.0\.1)(:\d+)?$/;
const LOCAL_ORIGIN = /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/;

export const isLocalOrigin = (origin: string) => LOCAL_ORIGIN.test(origin);

/**
 * Whether host and origin are local. Any website in the browser can reach this port, even through a domain of its own
 * that points to this machine.
 */
export const isLocalCaller = ({ host = '', origin }: IncomingHttpHeaders) =>
  LOCAL_HOST.test(host) && (!origin || isLocalOrigin(origin));

/** CORS headers that let a local page on another port read the response. */
export const sharingHeaders = (headers: IncomingHttpHeaders): Record<string, string> => ({
  vary: 'origin',
  ...(headers.origin && {
    'access-control-allow-origin': headers.origin,
    'access-control-allow-methods': 'GET, POST, PUT, PATCH, DELETE',
    'access-control-allow-headers': headers['access-control-request-headers'] ?? '',
    'access-control-expose-headers': 'content-length, content-range',
    'access-control-max-age': '600',
  }),
});
