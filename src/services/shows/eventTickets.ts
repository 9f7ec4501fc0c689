import { map, shareReplay } from 'rxjs';
import type { Listing } from '@/domain/listing/Listing';
import { collectionDataWithId, createObservableQuery } from '@/services/cloud';
import { memorize } from '@/services/observables/memorize';
import { readonlyProfileDoc } from '@/services/profiles/readonlyProfileDoc';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';
import { eventShowQuery } from './showDocuments';

/** `showEvents/{id}/tickets/{id}`: sold like a listing, in any number unless it has a quantity. */
export interface EventTicket extends Listing {
  active?: boolean;
  /** Raises another ticket, and counts towards no limit. */
  upgradeTicket?: boolean;
}
export interface TicketOrder {
  id: string;
  showEventId: string;
  showTicketId: string;
  showTicket?: EventTicket;
}

export const eventTicketsQuery = (eventId: string) =>
  eventShowQuery(eventId).collection<EventTicket>('tickets');

/** The tickets on sale. */
export const eventTicketQuery = (eventId: string) =>
  createObservableQuery(
    eventTicketsQuery(eventId).orderBy('sortedAt'),
    map(({ docs }) => docs.filter((ticket) => ticket.get('active'))),
  );

export const existingTicketOrdersQuery = (eventId: string, uid: string) =>
  collectionDataWithId(
    readonlyProfileDoc(uid).collection<TicketOrder>('ticketOrders').where('showEventId', '==', eventId),
  );

/** The signed-in user's tickets of an event. */
export const existingTicketOrders = memorize((eventId: string) =>
  skipForUnauthenticatedUsers((uid) => existingTicketOrdersQuery(eventId, uid), []).pipe(shareReplay(1)),
);
