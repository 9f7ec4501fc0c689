import { ProfileUserType } from '@/domain/enums/users';
import type { Profile } from './Profile';

export const isSeller = ({ userType }: Pick<Profile, 'userType'>) =>
  userType === ProfileUserType.verifiedSeller || userType === ProfileUserType.seller;
