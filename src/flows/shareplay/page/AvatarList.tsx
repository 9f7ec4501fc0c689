import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { MemberAvatar } from '@/flows/shareplay/MemberAvatar';

const MOST_FACES = 3;

export const AvatarList = ({ profiles, style }: { profiles: Profile[]; style?: StyleProp<ViewStyle> }) => {
  const { rpx } = useResponsiveContext();
  const backgroundColor = useTheme().colors.primaryDarkColor;
  const others = profiles.length - MOST_FACES;
  const names = profiles.map((profile) => screenNameOrNicknameWithInitial(profile)).join(', ');
  return (
    <View role="img" aria-label={names} style={[styles.row, { gap: rpx(3) }, style]}>
      {profiles.slice(0, MOST_FACES).map((profile) => (
        <MemberAvatar key={profile.id} profile={profile} size={rpx(25)} />
      ))}
      {others > 0 && (
        <Center style={{ width: rpx(24), height: rpx(24), borderRadius: rpx(12), backgroundColor }}>
          <Typography.Label semiBold size={rpx(12)} color={Colors.White}>
            +{others}
          </Typography.Label>
        </Center>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
