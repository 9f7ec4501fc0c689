import { payOnce } from '@/services/rest/payOnce';
import { requireUserId } from '@/services/session/requireUserId';
import { ticketOrdersOf } from '@/services/shows/eventTickets';

/**
 * Orders a ticket without charging twice. The request has no tracking id: after an attempt without a response, the
 * buyer's ticket orders show whether it has succeeded.
 */
export const orderTicketOnce = (
  eventId: string,
  ticketId: string,
  send: () => Promise<unknown>,
  checkNew: () => Promise<unknown>,
) => {
  const uid = requireUserId();
  const sameTickets = ticketOrdersOf(uid, eventId).where('showTicketId', '==', ticketId);
  return payOnce(`${uid}/${eventId}/${ticketId}`, sameTickets, send, checkNew);
};
