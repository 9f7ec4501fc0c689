import { ProfileUserType } from '@/domain/enums/users';
import type { Profile } from './Profile';

const { guest, normal, seller, verifiedSeller } = ProfileUserType;

/** A newer server may have further types of user. Of those, only users with a store are sellers. */
export const isSeller = ({ userType, storeFrontName }: Pick<Profile, 'userType' | 'storeFrontName'>) =>
  userType === verifiedSeller ||
  userType === seller ||
  (Boolean(userType && storeFrontName) && userType !== normal && userType !== guest);
