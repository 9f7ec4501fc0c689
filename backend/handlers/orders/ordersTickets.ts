import type { Documents } from '@backend/market';
import { errorInfo, refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import { ErrorReasons } from '@/api/errors';
import { getVariantCurrentPrice } from '@/domain/listing/getVariantCurrentPrice';
import type { EventTicket, TicketOrder } from '@/domain/show/EventTicket';
import { getUserGroupIds } from '@/domain/show/eventAccess';
import type { ShowEvent } from '@/domain/show/ShowEvent';
import { Timestamp } from '@/wire/values';
import { checkPayment } from './ordersPayment';

interface TicketName {
  eventId: string;
  ticketId: string;
}

/** A ticket adds its buyer to the user group that the event admits. */
type Ticket = EventTicket & { userGroupId?: string };

const findTicket = (documents: Documents, { eventId, ticketId }: TicketName): Ticket => {
  const ticket = documents.get(`showEvents/${eventId}/tickets/${ticketId}`);
  return ticket?.active
    ? { ...ticket, id: ticketId }
    : refuse('NOT_FOUND', 'This ticket is no longer on sale.');
};
/** Nothing is shipped, and tickets aren't taxed. */
const feesOf = (ticket: EventTicket) => ({
  shippingFee: 0,
  salesTaxAmount: 0,
  total: Math.max(0, getVariantCurrentPrice(ticket) ?? 0),
});

const checkLimit = (documents: Documents, uid: string, eventId: string, ticket: EventTicket) => {
  const { maximumPurchaseQuantity: limit }: Partial<ShowEvent> = documents.get(`showEvents/${eventId}`) ?? {};
  const held = documents
    .list(`readonlyProfiles/${uid}/ticketOrders`, { where: [['showEventId', '==', eventId]] })
    .filter(({ data }) => !(data as Partial<TicketOrder>).showTicket?.upgradeTicket);
  if (limit && !ticket.upgradeTicket && held.length >= limit)
    refuse(
      'FAILED_PRECONDITION',
      'Seems like you have already purchased this item. Please check your email for the details of your ticket.',
    );
};

export const ticketOrderHandlers: Handlers = {
  showEventApiControllerPreviewShowTicketOrder: ({ params, market: { documents } }) =>
    feesOf(findTicket(documents, params)),

  showEventApiControllerCreateShowTicketOrderV2: ({ params, me, market: { documents } }) => {
    const { eventId, ticketId, createTicketOrderRequestV2 } = params;
    const buyer = requireUser(me);
    const ticket = findTicket(documents, params);
    const quantity = ticket.quantity ?? undefined;
    if (quantity !== undefined && quantity < 1)
      refuse(
        'FAILED_PRECONDITION',
        'These tickets have sold out.',
        errorInfo(ErrorReasons.INVENTORY_SOLD_OUT),
      );
    checkLimit(documents, buyer.uid, eventId, ticket);
    checkPayment(documents, buyer, createTicketOrderRequestV2);

    if (quantity !== undefined)
      documents.update(`showEvents/${eventId}/tickets/${ticketId}`, { quantity: quantity - 1 });
    const profile = `readonlyProfiles/${buyer.uid}`;
    const ticketOrderId = documents.add(`${profile}/ticketOrders`, {
      showEventId: eventId,
      showTicketId: ticketId,
      showTicket: ticket,
      total: feesOf(ticket).total,
      createdAt: Timestamp.now(),
    });
    const userGroupIds = getUserGroupIds(documents.get(profile) ?? {});
    const { userGroupId } = ticket;
    if (userGroupId)
      documents.set(profile, { userGroupIds: [...new Set([...userGroupIds, userGroupId])] }, { merge: true });
    return { ticketOrderId };
  },
};
