import type { Timestamp } from '@/domain/basics/Timestamp';
import type { ProfileUserType, StoreType } from '@/domain/enums/users';

/** What everybody may see of a user. */
export interface Profile {
  id: string;
  firstName?: string;
  lastName?: string;
  /** A seller's store name. */
  storeFrontName?: string;
  username?: string;
  avatar?: string;
  bio?: string;
  email?: string;
  userType?: ProfileUserType;
  storeType?: StoreType;
  /** Opens the seller's page. */
  urlCode?: string;
  nftImageUrl?: string;
  badges?: { staff?: boolean; activeSeller?: boolean };
  hideBadgeInProfile?: boolean;
  createdAt?: Timestamp;
}

/** What a person is called by. */
export type ProfileNames = Pick<Profile, 'firstName' | 'lastName' | 'storeFrontName'>;
