import { ProfileUserType } from '@/domain/enums/users';
import type { Profile } from './Profile';

/** False for a type of user that this version of the app doesn't know, even if the user has a store's name. */
export const isSeller = ({ userType }: Pick<Profile, 'userType'>) =>
  userType === ProfileUserType.verifiedSeller || userType === ProfileUserType.seller;
