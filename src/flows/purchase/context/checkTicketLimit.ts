import { firstValueFrom } from 'rxjs';
import type { Listing } from '@/domain/listing/Listing';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import type { EventTicket } from '@/domain/show/EventTicket';
import { existingTicketOrders } from '@/services/shows/eventTickets';

/** Throws if the buyer already has as many tickets as the event sells to one person. */
export const checkTicketLimit = async (
  show: CurrentShow,
  ticket: Listing & Pick<EventTicket, 'upgradeTicket'>,
) => {
  const limit = show.type === 'event' ? show.event.maximumPurchaseQuantity : undefined;
  if (show.type !== 'event' || !limit || ticket.upgradeTicket) return;
  const orders = await firstValueFrom(existingTicketOrders(show.event.id));
  if (orders.filter(({ showTicket }) => !showTicket?.upgradeTicket).length >= limit)
    throw new Error(
      'Seems like you have already purchased this item. Please check your email for the details of your ticket.',
    );
};
