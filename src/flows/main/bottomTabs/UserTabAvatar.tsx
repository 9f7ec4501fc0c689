import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { ProfileUserType } from '@/domain/enums/users';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { UserIcon } from './UserIcon';

/** The signed-in user's avatar, with the name while the tab is open. */
export const UserTabAvatar = ({ focused }: { focused: boolean }) => {
  const { rpx } = useResponsiveContext();
  const current = useCurrentUserProfile();
  const profile = current?.userType === ProfileUserType.guest ? null : current;
  const name = focused && profile && nicknameWithInitial(profile, { noStoreFrontName: true });
  const color = focused ? Colors.Lime : '#000';
  const size = rpx(26);
  return (
    <Animated.View
      key={name ? 'with-display-name' : 'default'}
      entering={FadeIn.duration(750)}
      exiting={FadeOut.duration(350)}
      style={styles.button}
    >
      <Avatar
        avatar={profile?.avatar}
        size={size}
        style={[
          { borderWidth: rpx(1), borderColor: color },
          focused && !profile && { backgroundColor: 'transparent' },
        ]}
        fallback={
          profile ? (
            <DefaultAvatar profile={profile} textStyle={{ fontSize: size * 0.35 }} />
          ) : (
            <Center style={StyleSheet.absoluteFill}>
              <UserIcon size={rpx(12)} fill={color} />
            </Center>
          )
        }
      />
      {name && (
        <Typography.Text
          semiBold
          numberOfLines={1}
          align="center"
          color={Colors.Lime}
          size={rpx(12)}
          lineHeight={rpx(16)}
        >
          {name}
        </Typography.Text>
      )}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  button: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
