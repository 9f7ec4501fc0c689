import { firstValueFrom } from 'rxjs';
import { kMinStoresToFollow, kUserCategoryCountMin } from '@/domain/constants';
import { hasProfileAvatar } from '@/domain/profile/hasProfileAvatar';
import { hasProfileBasicInfo } from '@/domain/profile/hasProfileBasicInfo';
import { isUsernameChosen } from '@/domain/profile/isUsernameChosen';
import { privateProfile$ } from '@/services/profiles/privateProfile$';
import { userCategorizedResourcesQuery } from '@/services/profiles/userCategorizedResourcesQuery';
import { userProfile$ } from '@/services/profiles/userProfile$';
import { myReferer$ } from '@/services/referrals/myReferer$';
import { currentUserFollowStats$ } from '@/services/session/currentUserFollowStats$';
import type { OnboardingStep } from './OnboardingStep';

const readProfiles = async (uid: string) => {
  const [profile, privateProfile] = await Promise.all([
    firstValueFrom(userProfile$(uid)),
    firstValueFrom(privateProfile$(uid)),
  ]);
  return { profile, hasBasicInfo: hasProfileBasicInfo(profile, privateProfile ?? {}) };
};

/** The details for which a user can be asked after the sign-up. */
export const onboardingSteps = {
  username: {
    flow: '_auth',
    screen: 'username',
    resolver: async (uid) => {
      const { profile, hasBasicInfo } = await readProfiles(uid);
      return hasBasicInfo && !isUsernameChosen(profile.username?.trim());
    },
  },
  profileInfo: {
    flow: '_auth',
    screen: 'edit',
    resolver: async (uid) => !(await readProfiles(uid)).hasBasicInfo,
  },
  avatar: {
    flow: '_auth',
    screen: 'avatar',
    resolver: async (uid, options, scene) => {
      if (scene === 'account-creation' && options?.isNewUser === false) return false;
      return !hasProfileAvatar(await firstValueFrom(userProfile$(uid)));
    },
  },
  inviteCode: {
    flow: '_auth',
    screen: 'inviteCode',
    resolver: async (uid, options) => {
      if (options?.keepsOnlyPrimaryOnboardingFlows) return false;
      const [referer, privateProfile] = await Promise.all([
        firstValueFrom(myReferer$),
        firstValueFrom(privateProfile$(uid)),
      ]);
      return !referer && !privateProfile?.watchPasscodeCount;
    },
  },
  categories: {
    flow: '_onboarding',
    screen: 'categories',
    resolver: async (uid, options) => {
      if (options?.keepsOnlyPrimaryOnboardingFlows) return false;
      const chosen = await userCategorizedResourcesQuery(uid, kUserCategoryCountMin).get();
      return chosen.size < kUserCategoryCountMin;
    },
  },
  followStores: {
    flow: '_onboarding',
    screen: 'followStores',
    resolver: async (_uid, options) => {
      if (options?.keepsOnlyPrimaryOnboardingFlows) return false;
      const stats = await firstValueFrom(currentUserFollowStats$);
      return (stats?.following ?? 0) < kMinStoresToFollow;
    },
  },
} satisfies Record<string, OnboardingStep>;
