import type { Market } from '@backend/market';
import { checkBody } from '@backend/rest/checkedBodies';
import { readParameters } from '@backend/rest/parameters';
import { errorResponse, refuse } from '@backend/rest/refusal';
import { bearerToken, respond } from '@backend/rest/router';
import { routeFinder } from '@backend/rest/routes';
import { RovantaDefaultApi } from '@/api/resources/RovantaDefaultApi';
import { channelHandlers } from './channels';
import { partnerAccount } from './PartnerAccount';
import type { PartnerHandlers } from './PartnerHandlers';
import { ruleHandlers } from './rules';

export const POST_LINKS = '/post-links';

const handlers: PartnerHandlers = { ...channelHandlers, ...ruleHandlers };
const findRoute = routeFinder(RovantaDefaultApi.operations);

/** The partner's error responses contain nothing but a message. */
const refusalResponse = async (failure: unknown) => {
  const response = errorResponse(failure);
  const { error } = await response.json();
  return Response.json({ message: error.message }, { status: response.status });
};

/** Stands in for the partner service that answers comments under sellers' posts. Needs a token of `postLinksToken`. */
export const createPostLinksService = ({ documents, accounts }: Pick<Market, 'documents' | 'accounts'>) => {
  const handle = async (request: Request) => {
    const path = new URL(request.url).pathname.slice(POST_LINKS.length);
    const route = findRoute(request.method, path);
    if (!route) return refuse('NOT_FOUND', 'The post-link service has no such call.');
    const sellerId = accounts.findPostLinksSeller(bearerToken(request.headers.get('authorization')) ?? '');
    if (!sellerId) return refuse('UNAUTHENTICATED', 'The access token is not valid.');
    const params = await readParameters(route, request);
    checkBody(route.name, params);
    const reply = handlers[route.name](partnerAccount(documents, sellerId), params as never);
    return respond[route.operation.reply](reply);
  };
  return (request: Request) => handle(request).catch(refusalResponse);
};
