import { readRecord } from '@backend/rest/parameters';
import { refuse } from '@backend/rest/refusal';
import { isMap } from '@/wire/values';

const MAX_ENTRIES = 1000;

/** Stores the latest entries that the app sends to an external service, resent events only once. A GET returns them. */
const createSink = (entriesOf: (body: object) => [id: unknown, entry: unknown][]) => {
  let entries = new Map<unknown, unknown>();
  return async (request: Request) => {
    if (request.method === 'GET') return Response.json([...entries.values()]);
    const body = await readRecord(request);
    entries = new Map([...entries, ...entriesOf(body)].slice(-MAX_ENTRIES));
    return new Response(null, { status: 204 });
  };
};

const asOneEntry = (body: object): [unknown, unknown][] => [[Symbol(), body]];

const batchOf = (body: object): [unknown, unknown][] => {
  const { batch = [] }: { batch?: unknown } = body;
  if (!Array.isArray(batch) || !batch.every(isMap))
    return refuse('INVALID_ARGUMENT', 'batch is no list of events.');
  return batch.map((event) => [event.messageId, event]);
};

/** The sinks by path. Each takes a POST or PUT, and responds to a GET with what it has received. */
export const createSinks = (): Record<string, (request: Request) => Promise<Response>> => ({
  '/analytics': createSink(batchOf),
  '/attribution': createSink(asOneEntry),
  // Errors of the feature flag package.
  '/v1/sdk_exception': createSink(asOneEntry),
});
