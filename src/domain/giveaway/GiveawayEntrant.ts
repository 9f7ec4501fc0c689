import type { Timestamp } from '@/domain/basics/Timestamp';
import type { Profile } from '@/domain/profile/Profile';

/** "processing" has been picked and has yet to answer; "confirm" and "reject" are the answers. */
export type GiveawayWinnerStatus = 'notWinner' | 'processing' | 'confirm' | 'reject';

/** Stands under the entrant's user id. */
export interface GiveawayEntrantDocument {
  profile: Profile;
  joinedAt: Timestamp;
  status?: GiveawayWinnerStatus;
  /** Has been picked at some time, whatever the answer was. */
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
