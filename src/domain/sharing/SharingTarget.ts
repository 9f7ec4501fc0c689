import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import type { Profile } from '@/domain/profile/Profile';
import type { CurrentShow, CurrentShowOf } from '@/domain/show/CurrentShow';
import type { Store } from '@/domain/show/Store';

/** What a screen hands to the share sheet. */
export type SharingTarget =
  | { type: 'show'; show: CurrentShow }
  | { type: 'profile'; profile: Profile; store?: Store }
  | { type: 'listing'; sellerId: string; listingId: string; listingName: string; inShow: CurrentShow }
  | { type: 'eventTicket'; event: CurrentShowOf<'event'>; ticketId: string; ticketName: string }
  | { type: 'review'; message: AnyVideo }
  | { type: 'kesclip'; video: AnyVideo };
