import type { IncomingMessage, ServerResponse } from 'node:http';
import { Readable } from 'node:stream';
import { buffer } from 'node:stream/consumers';
import { pipeline } from 'node:stream/promises';
import type { ReadableStream } from 'node:stream/web';
import { errorResponse, Refusal, refuse } from '@backend/rest/refusal';
import { isLocalCaller, sharingHeaders } from './callers';

/** Refuses a body that is too long or doesn't state its length: an endless one would fill the memory or the disk. */
export const checkLength = ({ headers }: IncomingMessage, limit: number) => {
  if (headers['transfer-encoding'] || Number(headers['content-length'] ?? 0) > limit)
    refuse('INVALID_ARGUMENT', `The body must have a known length of at most ${limit} bytes.`);
};

export const addressOf = ({ headers, url }: IncomingMessage) => {
  const address = `http://${headers.host}${url}`;
  return URL.canParse(address) ? new URL(address) : refuse('INVALID_ARGUMENT', 'The address is broken.');
};

export const readRequest = async (incoming: IncomingMessage) => {
  const { method, headers } = incoming;
  const body = await buffer(incoming);
  try {
    return new Request(addressOf(incoming), {
      method,
      headers: headers as Record<string, string>,
      body: body.length ? new Uint8Array(body) : undefined,
    });
  } catch {
    return refuse('INVALID_ARGUMENT', 'The request is broken.');
  }
};

const sendResponse = async ({ status, headers, body }: Response, outgoing: ServerResponse) => {
  outgoing.writeHead(status, Object.fromEntries(headers));
  if (!body) return void outgoing.end();
  // Ignore errors: the client may end the connection early, for example when the user jumps ahead in a video.
  await pipeline(Readable.fromWeb(body as ReadableStream), outgoing).catch(() => outgoing.destroy());
};

/** Turns `handle` into the request listener of an HTTP server, which serves only local callers. */
export const handleLocally =
  (handle: (incoming: IncomingMessage) => Promise<Response>) =>
  async (incoming: IncomingMessage, outgoing: ServerResponse) => {
    const { headers, method } = incoming;
    if (!isLocalCaller(headers)) {
      const refusal = new Refusal('PERMISSION_DENIED', 'Only pages of this machine are answered.');
      return sendResponse(errorResponse(refusal), outgoing);
    }
    outgoing.setHeaders(new Headers(sharingHeaders(headers)));
    const isPreflight = method === 'OPTIONS';
    await sendResponse(
      isPreflight ? new Response(null, { status: 204 }) : await handle(incoming).catch(errorResponse),
      outgoing,
    );
  };
