import type { Account, Accounts, Market } from '@backend/market';
import type { ChatGateway } from '@backend/server/chatGateway';
import type { OperationName, ParametersOf, ReplyOf } from '@/api/allOperations';
import type { ReplyKind } from '@/api/operation';
import { readParameters } from './parameters';
import { errorResponse, refuse } from './refusal';
import { findRoute } from './routes';

/** What a handler receives for each request. */
export interface Call<Parameters> {
  /** The operation's parameters by name, including the body. */
  params: Parameters;
  /** The signed-in user, by their verified token; null for a visitor. */
  me: Account | null;
  deviceId: string | null;
  /** Base URL of the web app that has sent the request. */
  webUrl: string;
  /** Base URL of the backend's own pages. */
  ownUrl: string;
  market: Market;
  chat: ChatGateway;
}
/** Handlers by operation name. Each does what the real backend would do, and refuses what that would refuse. */
export type Handlers = {
  readonly [Name in OperationName]?: (
    call: Call<ParametersOf<Name>>,
  ) => ReplyOf<Name> | Promise<ReplyOf<Name>>;
};
type AnyHandler = (call: Call<unknown>) => unknown;

export const respond: Record<ReplyKind, (reply: unknown) => Response> = {
  json: (reply) => Response.json(reply ?? null),
  text: (reply) => new Response(String(reply)),
  void: () => new Response(null, { status: 204 }),
};

export const bearerToken = (authorization: string | null | undefined) =>
  /^Bearer (.+)$/.exec(authorization ?? '')?.[1];

/** Returns the user who sends the request, or null for a visitor. Refuses an invalid token. */
export const readAccount = (authorization: string | null | undefined, accounts: Accounts) => {
  const token = bearerToken(authorization);
  if (!token) return null;
  return accounts.verify(token) ?? refuse('UNAUTHENTICATED', 'Your session is over. Please sign in again.');
};

/** The REST API, routed by the app's own table of operations. */
export const createRouter = (handlers: Handlers, market: Market, chat: ChatGateway) => {
  const handle = async (request: Request) => {
    const { pathname, origin } = new URL(request.url);
    const route = findRoute(request.method, pathname);
    if (!route) return refuse('NOT_FOUND', `There is no operation ${request.method} ${pathname}`);
    const handler = handlers[route.name] as AnyHandler | undefined;
    if (!handler) return refuse('UNIMPLEMENTED', `The local backend has no ${route.name} yet`);
    const me = readAccount(request.headers.get('authorization'), market.accounts);
    const params = await readParameters(route, request);
    const deviceId = request.headers.get('x-device-id');
    const webUrl = request.headers.get('origin') ?? origin;
    const reply = await handler({ params, me, deviceId, webUrl, ownUrl: origin, market, chat });
    return respond[route.operation.reply](reply);
  };
  return (request: Request) => handle(request).catch(errorResponse);
};
