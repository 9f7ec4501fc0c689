import { payOnce } from '@/services/rest/payOnce';
import { requireUserId } from '@/services/session/requireUserId';
import { ticketOrdersOf } from '@/services/shows/eventTickets';

/** A ticket's request has no tracking id: whether a try without an answer went through, the buyer's tickets tell. */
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
