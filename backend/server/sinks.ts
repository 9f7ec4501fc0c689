import { readRecord } from '@backend/rest/parameters';

const KEPT = 1000;

/** Takes what the app tells an outside service, and shows the latest of it to whoever looks. What comes twice counts once. */
const createSink = (entriesOf: (told: object) => [id: unknown, entry: unknown][]) => {
  let entries = new Map<unknown, unknown>();
  return async (request: Request) => {
    if (request.method === 'GET') return Response.json([...entries.values()]);
    const told = await readRecord(request);
    entries = new Map([...entries, ...entriesOf(told)].slice(-KEPT));
    return new Response(null, { status: 204 });
  };
};

const asOneEntry = (told: object): [unknown, unknown][] => [[Symbol(), told]];

interface Batch {
  batch?: { messageId: string }[];
}

/** By path: each takes a POST or PUT, and answers a GET with all that came. */
export const createSinks = (): Record<string, (request: Request) => Promise<Response>> => ({
  '/analytics': createSink((told) => ((told as Batch).batch ?? []).map((event) => [event.messageId, event])),
  '/attribution': createSink(asOneEntry),
  // Failures of the flag package.
  '/v1/sdk_exception': createSink(asOneEntry),
});
