import { body, get, post } from '@/api/operation';

import { resource } from '@/api/runtime';

export class ZendeskApi extends resource({
  zendeskApiControllerCreateTicket: post('/v1/zendesk/tickets', { createTicketRequest: body() }).json(),
  zendeskApiControllerGetUserInfo: get('/v1/zendesk/user').json(),
}) {}
