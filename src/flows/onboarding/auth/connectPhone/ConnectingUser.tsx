import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { UserOrNFTAvatar } from '@/components/avatars/UserOrNFTAvatar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { Typography } from '@/components/look/Typography';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';

interface ConnectingUserProps {
  title: string;
  label: string;
  children: ReactNode;
}

/** Shows whose account gets the phone number, with a title above and a label below the input. */
export const ConnectingUser = ({ title, label, children }: ConnectingUserProps) => {
  const { rpx } = useResponsiveContext();
  const profile = useCurrentUserProfile();
  return (
    <View style={[styles.column, { gap: rpx(24) }]}>
      <Typography.H3 role="heading" align="center">
        {title}
      </Typography.H3>
      {profile && (
        <UserOrNFTAvatar
          profile={profile}
          size={rpx(70)}
          style={styles.avatar}
          defaultAvatarTextStyle={{ fontFamily: FontFamily.Bold, fontSize: rpx(20), lineHeight: rpx(26) }}
        />
      )}
      {children}
      <Typography.Label align="center" color={Colors.Gray7}>
        {label}
      </Typography.Label>
    </View>
  );
};

const styles = StyleSheet.create({ column: { alignItems: 'stretch' }, avatar: { alignSelf: 'center' } });
