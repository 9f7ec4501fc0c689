import { Suspense } from 'react';
import { TouchableOpacity } from 'react-native';
import { usePresentLogin } from '@/appComponents/login/usePresentLogin';
import { Avatar } from '@/components/avatars/Avatar';
import { avatarImageSizeConsts } from '@/components/avatars/avatarImageSizeConsts';
import { BorderRing } from '@/components/avatars/BorderRing';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { TinyButton } from '@/components/buttons/TinyButton';
import { useTheme } from '@/components/look/useTheme';
import { ProfileUserType } from '@/domain/enums/users';
import type { Profile } from '@/domain/profile/Profile';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { useNavToSettingsPage } from './useNavToSettingsPage';

const LoggedInUserButton = ({ profile }: { profile: Profile }) => {
  const { primaryLightColor } = useTheme().colors;
  const openSettings = useNavToSettingsPage();
  return (
    <TouchableOpacity accessibilityRole="button" aria-label="Settings" onPress={openSettings}>
      <BorderRing borderColor={primaryLightColor}>
        <Avatar
          avatar={profile.avatar}
          size={avatarImageSizeConsts.small}
          fallback={<DefaultAvatar profile={profile} textStyle={{ fontSize: 12 }} />}
        />
      </BorderRing>
    </TouchableOpacity>
  );
};

const SignInButton = () => {
  const { primaryDarkColor } = useTheme().colors;
  const presentLogin = usePresentLogin();
  const signIn = () => {
    AnalyticEvents.default.discoveryLoginPressed();
    presentLogin().catch(onErrorIgnore);
  };
  return (
    <TinyButton
      title="Log in"
      backgroundColor={primaryDarkColor}
      style={{ minWidth: 55, paddingHorizontal: 0 }}
      testID="discovery_sign_in_button"
      onPress={signIn}
    />
  );
};

const UserProfileButton = () => {
  const profile = useCurrentUserProfile();
  const isVisitor = !profile || profile.userType === ProfileUserType.guest;
  return isVisitor ? <SignInButton /> : <LoggedInUserButton profile={profile} />;
};

/** Leads to the settings, or visitors to the sign-in. */
export const WiredUserProfileButton = () => (
  <Suspense>
    <UserProfileButton />
  </Suspense>
);
