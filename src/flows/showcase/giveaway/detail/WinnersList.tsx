import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { LinearGradientBorder } from '@/components/buttons/LinearGradientBorder';
import { LinerGradientBorderPropsPresets } from '@/components/buttons/LinerGradientBorderPropsPresets';
import { ChevronRightIcon } from '@/components/icons/ChevronRightIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Shadow2Style } from '@/components/look/Shadow2Style';
import { Typography } from '@/components/look/Typography';
import type { GiveawayEntrant } from '@/domain/giveaway/GiveawayEntrant';
import { fullDisplayName } from '@/domain/profile/fullDisplayName';
import type { Profile } from '@/domain/profile/Profile';

const OutlinePill = ({ profile }: { profile: Profile }) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.row, styles.pill, { padding: rpx(6) }]}>
      <Avatar avatar={profile.avatar} size={rpx(18)} fallback={<DefaultAvatar profile={profile} />} />
      <Typography.Text
        semiBold
        size={rpx(12)}
        numberOfLines={1}
        marginHorizontal={rpx(4)}
        style={{ maxWidth: rpx(250) }}
      >
        {fullDisplayName(profile)}
      </Typography.Text>
    </View>
  );
};

export const WinnersList = ({ winners }: { winners: readonly GiveawayEntrant[] }) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.row, { gap: rpx(10) }]}>
      <View style={[styles.row, styles.pills, { gap: rpx(6) }]}>
        {winners.map(({ userId, userProfile }) => (
          <OutlinePill key={userId} profile={userProfile} />
        ))}
      </View>
      <LinearGradientBorder
        {...LinerGradientBorderPropsPresets.asShadow}
        borderRadius={rpx(14)}
        style={[styles.arrow, { width: rpx(28), height: rpx(28) }]}
      >
        <ChevronRightIcon size={rpx(12)} fill={Colors.Black} />
      </LinearGradientBorder>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  pills: { flex: 1, flexWrap: 'wrap' },
  pill: { borderRadius: 9999, borderWidth: 1, borderColor: Colors.Gray5, backgroundColor: Colors.White },
  arrow: { alignItems: 'center', justifyContent: 'center', ...Shadow2Style },
});
