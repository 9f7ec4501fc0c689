import { refuse } from '@backend/rest/refusal';

const KEPT = 1000;

/** Takes what the app tells an outside service, and shows the latest of it to whoever looks. What comes twice counts once. */
const createSink = (entriesOf: (told: unknown) => [id: unknown, entry: unknown][]) => {
  let entries = new Map<unknown, unknown>();
  return async (request: Request) => {
    if (request.method === 'GET') return Response.json([...entries.values()]);
    const told: unknown = await request.json().catch(() => refuse('INVALID_ARGUMENT', 'This is no JSON.'));
    entries = new Map([...entries, ...entriesOf(told)].slice(-KEPT));
    return new Response(null, { status: 204 });
  };
};

interface Batch {
  batch?: { messageId: string }[];
}

/** By path: each takes a POST or PUT, and answers a GET with all that came. */
export const createSinks = (): Record<string, (request: Request) => Promise<Response>> => ({
  '/analytics': createSink((told) => ((told as Batch).batch ?? []).map((event) => [event.messageId, event])),
  '/attribution': createSink((told) => [[Symbol(), told]]),
});
