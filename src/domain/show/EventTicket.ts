import type { Listing } from '@/domain/listing/Listing';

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
