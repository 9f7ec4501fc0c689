import type { Listing } from '@/domain/listing/Listing';

/** `showEvents/{id}/tickets/{id}`: sold like a listing, but never sold out if it has no quantity. */
export interface EventTicket extends Listing {
  active?: boolean;
  /** Upgrades another ticket, and doesn't count towards the event's purchase limit. */
  upgradeTicket?: boolean;
}
export interface TicketOrder {
  id: string;
  showEventId: string;
  showTicketId: string;
  showTicket?: EventTicket;
}
