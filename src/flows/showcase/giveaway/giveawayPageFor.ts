import type { GiveawayItem } from '@/domain/giveaway/GiveawayItem';
import { currentUserId } from '@/services/session/currentUserId';

/** The screen on which the signed-in user sees this giveaway, and its parameters. */
export const giveawayPageFor = ({ id, sellerId }: Pick<GiveawayItem, 'id' | 'sellerId'>) =>
  [
    sellerId === currentUserId() ? '_giveaway_detailHost' : '_giveaway_detailAudience',
    { giveawayId: id },
  ] as const;
