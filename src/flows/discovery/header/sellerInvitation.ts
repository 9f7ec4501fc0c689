import { ApplicationStatus } from '@/api/enums/sellerApplications';
import { ProfileUserType } from '@/domain/enums/users';
import { isSeller } from '@/domain/profile/isSeller';
import type { Profile } from '@/domain/profile/Profile';

export type SellerInvitation = 'become a seller' | 'open the dashboard';

/** Which link about selling the header shows: none while an application is waiting for a decision. */
export const sellerInvitation = (
  profile: Pick<Profile, 'userType'> | null | undefined,
  application: ApplicationStatus | null | undefined,
): SellerInvitation | undefined => {
  if (!profile || profile.userType === ProfileUserType.guest) return 'become a seller';
  if (isSeller(profile)) return 'open the dashboard';
  const mayApply = application === null || application === ApplicationStatus.Rejected;
  return profile.userType === ProfileUserType.normal && mayApply ? 'become a seller' : undefined;
};
