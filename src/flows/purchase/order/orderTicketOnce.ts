import { requireUserId } from '@/services/session/requireUserId';
import { countTicketOrders } from '@/services/shows/eventTickets';
import { isRefusal } from './isRefusal';

/** How many of a ticket its buyer held before the try that got no answer. */
const unanswered = new Map<string, number>();

/** A ticket's request has no tracking id: whether a try without an answer went through, the buyer's tickets tell. */
export const orderTicketOnce = async (eventId: string, ticketId: string, send: () => Promise<unknown>) => {
  const uid = requireUserId();
  const purchase = `${uid}/${eventId}/${ticketId}`;
  const held = await countTicketOrders(uid, eventId, ticketId);
  const wentThrough = held > (unanswered.get(purchase) ?? held);
  unanswered.set(purchase, held);
  try {
    if (!wentThrough) await send();
    unanswered.delete(purchase);
  } catch (failure) {
    if (isRefusal(failure)) unanswered.delete(purchase);
    throw failure;
  }
};
