import type { SharingTarget } from '@/domain/sharing/SharingTarget';

const ofThing = {
  eventTicket: 'event',
  listing: 'show-product',
  giveaway: 'show-giveaway',
  profile: 'seller-profile',
  review: undefined,
  kesclip: undefined,
} as const;
const ofShow = {
  liveShow: 'live-show',
  upcomingShow: 'upcoming-show',
  event: 'event',
  promotion: 'promotion',
  seller: 'seller-profile',
  replay: undefined,
} as const;

/** The place in the app from which the user shares, for analytics. */
export const getSharingTriggerLocation = (target: SharingTarget) =>
  target.type === 'show' ? ofShow[target.show.type] : ofThing[target.type];
