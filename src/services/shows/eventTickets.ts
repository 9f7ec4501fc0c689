import { map, shareReplay } from 'rxjs';
import type { EventTicket, TicketOrder } from '@/domain/show/EventTicket';
import { collectionDataWithId, createObservableQuery } from '@/services/cloud';
import { memorize } from '@/services/observables/memorize';
import { readonlyProfileDoc } from '@/services/profiles/readonlyProfileDoc';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';
import { eventShowQuery } from './showDocuments';

export const eventTicketsQuery = (eventId: string) =>
  eventShowQuery(eventId).collection<EventTicket>('tickets');

/** The tickets on sale. */
export const eventTicketQuery = (eventId: string) =>
  createObservableQuery(
    eventTicketsQuery(eventId).orderBy('sortedAt'),
    map(({ docs }) => docs.filter((ticket) => ticket.get('active'))),
  );

export const ticketOrdersOf = (uid: string, eventId: string) =>
  readonlyProfileDoc(uid).collection<TicketOrder>('ticketOrders').where('showEventId', '==', eventId);

export const existingTicketOrdersQuery = (eventId: string, uid: string) =>
  collectionDataWithId(ticketOrdersOf(uid, eventId));

/** The signed-in user's tickets of an event. */
export const existingTicketOrders = memorize((eventId: string) =>
  skipForUnauthenticatedUsers((uid) => existingTicketOrdersQuery(eventId, uid), []).pipe(shareReplay(1)),
);
