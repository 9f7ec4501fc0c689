import type { CurrentShow, CurrentShowOf } from '@/domain/show/CurrentShow';

/** What a screen hands to the share sheet. */
export type SharingTarget =
  | { type: 'show'; show: CurrentShow }
  | { type: 'listing'; sellerId: string; listingId: string; listingName: string; inShow: CurrentShow }
  | { type: 'eventTicket'; event: CurrentShowOf<'event'>; ticketId: string; ticketName: string };
