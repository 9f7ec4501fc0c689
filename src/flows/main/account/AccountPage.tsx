import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useLogin } from '@/appComponents/login/useLogin';
import { useLogoutWithSafeNavigation } from '@/appComponents/session/useLogoutWithSafeNavigation';
import { AppIcon } from '@/components/avatars/AppIcon';
import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { AsyncButton } from '@/components/buttons/AsyncButton';
import { Button } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { ProfileUserType } from '@/domain/enums/users';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import { DiscoveryHeader } from '@/flows/discovery/header/DiscoveryHeader';
import { useCanGoLive } from '@/flows/golive/useCanGoLive';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';

/** Who is signed in, and the way in or out. */
const AccountPage = () => {
  const { rpx } = useResponsiveContext();
  const profile = useCurrentUserProfile();
  const { login } = useLogin();
  const logout = useLogoutWithSafeNavigation();
  const { push } = useAppModalNavigation();
  const canGoLive = useCanGoLive();
  const isTab = useRoute().name === 'user';
  const size = rpx(96);
  const wide = { minWidth: rpx(180) };
  return (
    <View style={styles.page}>
      {!isTab && <DiscoveryHeader backButton rightItems={false} />}
      <View style={[styles.middle, { gap: rpx(12), padding: rpx(24) }]}>
        {profile && profile.userType !== ProfileUserType.guest ? (
          <>
            <Avatar
              avatar={profile.avatar}
              size={size}
              fallback={<DefaultAvatar profile={profile} textStyle={{ fontSize: size * 0.35 }} />}
            />
            <View style={styles.names}>
              <Typography.H2 role="heading">{nicknameWithInitial(profile)}</Typography.H2>
              {profile.username && <Typography.Text opacity={0.7}>@{profile.username}</Typography.Text>}
            </View>
            {canGoLive && (
              <Button
                title="Start a Live Show"
                backgroundColor={Colors.Lime}
                onPress={() => push('goLive')}
                style={wide}
              />
            )}
            <Button
              title="Settings"
              backgroundColor={canGoLive ? Colors.White : Colors.Lime}
              onPress={() => push('settings')}
              style={wide}
            />
            <AsyncButton
              title="Log out"
              backgroundColor={Colors.Gray1}
              whiteText
              onPress={logout}
              style={wide}
            />
          </>
        ) : (
          <>
            <AppIcon size={size} />
            <Typography.H2 role="heading">Your place in the market</Typography.H2>
            <Typography.Text align="center" opacity={0.7}>
              Log in to follow sellers, bid and buy.
            </Typography.Text>
            <AsyncButton title="Login" backgroundColor={Colors.Lime} onPress={() => login()} />
          </>
        )}
      </View>
    </View>
  );
};
export default AccountPage;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  names: { alignItems: 'center' },
});
