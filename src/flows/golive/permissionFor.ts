import { ShowPermission } from '@/domain/enums/shows';
import { ProfileUserType } from '@/domain/enums/users';

/** Who may watch a new show, whether it begins now or is announced. */
export const permissionFor = (practiceMode: boolean, userType: ProfileUserType | undefined) => {
  if (practiceMode) return ShowPermission.None;
  return userType === ProfileUserType.verifiedSeller ? ShowPermission.All : ShowPermission.Follower;
};
