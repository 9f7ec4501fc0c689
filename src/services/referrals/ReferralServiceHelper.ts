import { map } from 'rxjs';
import type { ProfileItem } from '@/api/models/records';
import type { SearchApi } from '@/api/resources/SearchApi';
import type { UserApi } from '@/api/resources/UserApi';
import { kPrivateEmailPlaceholder } from '@/domain/constants';
import type { Profile } from '@/domain/profile/Profile';
import { canClaimReferral } from '@/domain/referral/UserReferral';
import { profileItemToProfile } from '@/services/converters/profiles';
import { currentUserId } from '@/services/session/currentUserId';
import { currentUserProfile$ } from '@/services/session/currentUserProfile$';
import { myReferer$ } from './myReferer$';

/** Reads who invited the signed-in user, and lets new users claim an inviter. */
export class ReferralServiceHelper {
  readonly myReferer$ = myReferer$;

  /** Updated only when the profile changes, not when the time to claim runs out. */
  readonly canIStillClaimNewUserReferral$ = currentUserProfile$.pipe(
    map((profile) => canClaimReferral(profile, Date.now())),
  );

  constructor(
    private readonly searchSvc: Pick<SearchApi, 'searchApiControllerSearchProfilesFollowings'>,
    private readonly userSvc: Pick<UserApi, 'userApiControllerExecuteClaimAction'>,
  ) {}

  /** Claims the creator of a referral link as the signed-in user's inviter. */
  async claimReferral(url: string): Promise<void> {
    const userId = currentUserId();
    if (!userId) return;
    const { getUserAgent } = await import('@/services/rest/getUserAgent');
    await this.userSvc.userApiControllerExecuteClaimAction({
      userId,
      executeClaimActionRequest: { url, userAgent: getUserAgent() },
    });
  }

  /** One page of the sellers whom an inviter follows. */
  searchFollowedSellers(userId: string, page: { pageNo: number; pageSize: number }) {
    return this.searchSvc.searchApiControllerSearchProfilesFollowings({
      userId,
      ...page,
      userType: ['seller', 'verifiedSeller'],
    });
  }

  profileItemToClientProfile(item: ProfileItem): Profile {
    return { ...profileItemToProfile(item), email: kPrivateEmailPlaceholder };
  }
}
