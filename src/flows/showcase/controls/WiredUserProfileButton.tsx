import { Suspense } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { usePresentLogin } from '@/appComponents/login/usePresentLogin';
import { useCallbackWithPresentSellerOnboardingWhenNeeded } from '@/appComponents/sellerOnboarding/presentSellerOnboarding';
import { Avatar } from '@/components/avatars/Avatar';
import { avatarImageSizeConsts } from '@/components/avatars/avatarImageSizeConsts';
import { BorderRing } from '@/components/avatars/BorderRing';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { TinyButton } from '@/components/buttons/TinyButton';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import { ProfileUserType } from '@/domain/enums/users';
import type { Profile } from '@/domain/profile/Profile';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { useNavToSettingsPage } from './useNavToSettingsPage';

interface WiredUserProfileButtonProps {
  style?: StyleProp<ViewStyle>;
  /** Users who sign up here skip the onboarding questions. */
  skipOnboarding?: boolean;
  signInButtonVariant?: 'button' | 'text';
}
interface SignInButtonProps extends Pick<WiredUserProfileButtonProps, 'skipOnboarding'> {
  variant: WiredUserProfileButtonProps['signInButtonVariant'];
}

const LoggedInUserButton = ({ profile }: { profile: Profile }) => {
  const { primaryLightColor } = useTheme().colors;
  const openSettings = useCallbackWithPresentSellerOnboardingWhenNeeded(useNavToSettingsPage());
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

const SignInButton = ({ skipOnboarding, variant }: SignInButtonProps) => {
  const { primaryDarkColor } = useTheme().colors;
  const presentLogin = usePresentLogin({ skipOnboarding });
  const signIn = () => {
    AnalyticEvents.default.discoveryLoginPressed();
    presentLogin().catch(onErrorIgnore);
  };
  const press = { onPress: signIn, testID: 'discovery_sign_in_button' };
  if (variant === 'text')
    return (
      <TouchableOpacity accessibilityRole="button" style={styles.text} {...press}>
        <Typography.Text semiBold size={13} lineHeight={24}>
          Log in
        </Typography.Text>
      </TouchableOpacity>
    );
  return <TinyButton title="Log in" backgroundColor={primaryDarkColor} style={styles.button} {...press} />;
};

const UserProfileButton = ({ style, skipOnboarding, signInButtonVariant }: WiredUserProfileButtonProps) => {
  const profile = useCurrentUserProfile();
  const isVisitor = !profile || profile.userType === ProfileUserType.guest;
  return (
    <View style={[!isVisitor && styles.avatar, style]}>
      {isVisitor ? (
        <SignInButton skipOnboarding={skipOnboarding} variant={signInButtonVariant} />
      ) : (
        <LoggedInUserButton profile={profile} />
      )}
    </View>
  );
};

/** Opens the settings, or the sign-in for visitors. */
export const WiredUserProfileButton = (props: WiredUserProfileButtonProps) => (
  <Suspense>
    <UserProfileButton {...props} />
  </Suspense>
);

const styles = StyleSheet.create({
  avatar: { paddingHorizontal: 18 },
  button: { minWidth: 55, paddingHorizontal: 0 },
  text: { paddingVertical: 5, paddingHorizontal: 20 },
});
