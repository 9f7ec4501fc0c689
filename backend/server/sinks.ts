import { readRecord } from '@backend/rest/parameters';
import { refuse } from '@backend/rest/refusal';
import { isMap } from '@/wire/values';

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

const batchOf = (told: object): [unknown, unknown][] => {
  const { batch = [] }: { batch?: unknown } = told;
  if (!Array.isArray(batch) || !batch.every(isMap))
    return refuse('INVALID_ARGUMENT', 'batch is no list of events.');
  return batch.map((event) => [event.messageId, event]);
};

/** By path: each takes a POST or PUT, and answers a GET with all that came. */
export const createSinks = (): Record<string, (request: Request) => Promise<Response>> => ({
  '/analytics': createSink(batchOf),
  '/attribution': createSink(asOneEntry),
  // Failures of the flag package.
  '/v1/sdk_exception': createSink(asOneEntry),
});
