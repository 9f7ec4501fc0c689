import type { CreateTicketRequest, TicketIssueOption } from '@/api/models/support';
import { body, get, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class ZendeskApi extends resource({
  zendeskApiControllerCreateTicket: post('/v1/zendesk/tickets', {
    createTicketRequest: body<CreateTicketRequest>(),
  }).json(),
  zendeskApiControllerGetUserInfo: get('/v1/zendesk/user').json<{
    ticketIssueOptions: TicketIssueOption[];
  }>(),
}) {}
