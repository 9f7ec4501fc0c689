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
  userType?: ProfileUserType;
  storeType?: StoreType;
  /** Opens the seller's page. */
  urlCode?: string;
  badges?: { staff?: boolean; activeSeller?: boolean };
}
