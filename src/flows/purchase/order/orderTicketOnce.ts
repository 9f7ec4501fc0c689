import { sendOnce } from '@/services/rest/sendOnce';
import { requireUserId } from '@/services/session/requireUserId';
import { countTicketOrders } from '@/services/shows/eventTickets';

/** A ticket's request has no tracking id: whether a try without an answer went through, the buyer's tickets tell. */
export const orderTicketOnce = (eventId: string, ticketId: string, send: () => Promise<unknown>) => {
  const uid = requireUserId();
  return sendOnce(`${uid}/${eventId}/${ticketId}`, {
    look: () => countTicketOrders(uid, eventId, ticketId),
    find: (before, now) => now > before || undefined,
    send: async () => {
      await send();
      return true;
    },
  });
};
