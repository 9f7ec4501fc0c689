/** Identifies a show, for routes and service calls. */
export type ShowRef =
  | { type: 'liveShow'; liveStreamId: string }
  | { type: 'replay'; liveStreamId: string }
  | { type: 'upcomingShow'; upcomingShowId: string }
  | { type: 'event'; eventId: string }
  | { type: 'seller'; sellerId: string }
  | { type: 'promotion'; promotionId: string };
