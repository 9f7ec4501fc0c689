import { hasProfileBasicInfo } from '@/domain/profile/hasProfileBasicInfo';
import { makeDebug } from '@/services/debug';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { userPrivateProfileDoc } from '@/services/profiles/userPrivateProfileDoc';
import { userProfileDoc } from '@/services/profiles/userProfileDoc';

const debug = makeDebug('onboarding');

const lacksBasicInfo = async (uid: string) => {
  try {
    const [profile, privateProfile] = await Promise.all([
      userProfileDoc(uid).get({ source: 'server' }),
      userPrivateProfileDoc(uid).get({ source: 'server' }),
    ]);
    const [profileData, privateData] = [profile.data(), privateProfile.data()];
    debug('profile exists: %s, private profile exists: %s', profile.exists, privateProfile.exists);
    return !profileData || !privateData || !hasProfileBasicInfo(profileData, privateData);
  } catch (failure) {
    onErrorIgnore(failure);
    return true;
  }
};

/**
 * Returns a function that resolves to whether a user still has to enter basic info; true if that can't be found out.
 */
export const useShouldStartOnboardingAfterLogin = () => lacksBasicInfo;
