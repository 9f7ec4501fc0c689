import type { Account, Accounts, Market } from '@backend/market';
import type { ChatGateway } from '@backend/server/chatGateway';
import type { OperationName, ParametersOf, ReplyOf } from '@/api/allOperations';
import type { ReplyKind } from '@/api/operation';
import { readParameters } from './parameters';
import { errorResponse, refuse } from './refusal';
import { findRoute } from './routes';

/** What a handler learns of one call. */
export interface Call<Parameters> {
  /** What the app passed to the operation, under the same names, the body's included. */
  params: Parameters;
  /** Whose verified token came along; null for a visitor. */
  me: Account | null;
  deviceId: string | null;
  /** Where the pages of the asking app stand. */
  webUrl: string;
  /** Where the backend's own pages stand. */
  ownUrl: string;
  market: Market;
  chat: ChatGateway;
}
/** Handlers by operation name. One does what the real market would do, and refuses what that would refuse. */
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

/** Who sends the request; null for a visitor. A token that proves nothing is refused. */
export const readAccount = (authorization: string | null | undefined, accounts: Accounts) => {
  const token = bearerToken(authorization);
  if (!token) return null;
  return accounts.verify(token) ?? refuse('UNAUTHENTICATED', 'Your session is over. Please sign in again.');
};

/** The REST API, routed by the app's own table of operations. */
export const createRouter = (handlers: Handlers, market: Market, chat: ChatGateway) => {
  const answer = async (request: Request) => {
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
  return (request: Request) => answer(request).catch(errorResponse);
};
