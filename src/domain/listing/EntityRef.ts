import { type HandlersByType, selectByType } from '@/domain/basics/selectByType';

/** What a listing, a giveaway or a sent item belongs to. A `ShowRef` with one of these types can be passed too. */
export type EntityRef =
  | { type: 'liveShow'; liveStreamId: string }
  | { type: 'upcomingShow'; upcomingShowId: string }
  | { type: 'seller'; sellerId: string };

export const entityRefSelect = <Result>(ref: EntityRef, handlers: HandlersByType<EntityRef, Result>) =>
  selectByType(ref, handlers);
