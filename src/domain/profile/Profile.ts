import type { Timestamp } from '@/domain/basics/Timestamp';
import type { ProfileUserType, StoreType } from '@/domain/enums/users';

/** The part of a user's profile that everybody can see. */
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
  /** Identifies the seller's page in URLs. */
  urlCode?: string;
  nftImageUrl?: string;
  badges?: { staff?: boolean; activeSeller?: boolean };
  hideBadgeInProfile?: boolean;
  createdAt?: Timestamp;
}

/** The fields from which a display name is made. */
export type ProfileNames = Pick<Profile, 'firstName' | 'lastName' | 'storeFrontName'>;
