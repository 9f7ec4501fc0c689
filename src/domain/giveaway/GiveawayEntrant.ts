import type { Timestamp } from '@/domain/basics/Timestamp';
import type { Profile } from '@/domain/profile/Profile';

/** "processing": picked as the winner, but hasn't answered yet. "confirm" and "reject" are the answers. */
export type GiveawayWinnerStatus = 'notWinner' | 'processing' | 'confirm' | 'reject';

/** The document's id is the entrant's user id. */
export interface GiveawayEntrantDocument {
  profile: Profile;
  joinedAt: Timestamp;
  status?: GiveawayWinnerStatus;
  /** Whether the entrant was ever picked, even if they declined. */
  isWinner?: boolean;
}

export interface GiveawayEntrant {
  id: string;
  userId: string;
  userProfile: Profile;
  joinedAt: Date;
  winnerStatus: GiveawayWinnerStatus;
}

export const transformServerGiveawayEntrant = (
  id: string,
  { profile, joinedAt, status }: GiveawayEntrantDocument,
): GiveawayEntrant => ({
  id,
  userId: id,
  userProfile: profile,
  joinedAt: joinedAt.toDate(),
  winnerStatus: status ?? 'notWinner',
});

export const isWinner = ({ winnerStatus }: GiveawayEntrant) =>
  winnerStatus === 'processing' || winnerStatus === 'confirm';
