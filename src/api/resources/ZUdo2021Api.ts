import { body, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class ZUdo2021Api extends resource({
  dConTicketApiControllerConfirmTicket: post('/zudo2021/external_ticket_confirmation', {
    confirmTicketRequest: body(),
  })
    .json()
    .withoutToken(),
}) {}
