import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** Shows who has invited the user. If that is unknown, a new user gets a button to name that person. */
export const ReferrerSection = () => {
  const { rpx } = useResponsiveContext();
  const { primaryDarkColor } = useTheme().colors;
  const rootStack = useRootNavigation();
  const { referralServiceHelper: referrals } = useServiceFactory();
  const referrer = useLocalObservable(() => referrals.myReferer$, [referrals]);
  const canClaim = useLocalObservable(() => referrals.canIStillClaimNewUserReferral$, [referrals]);
  const row = [styles.row, { minHeight: rpx(40), gap: rpx(6), paddingHorizontal: rpx(16) }];
  if (referrer)
    return (
      <View style={row}>
        <Typography.Text color={Colors.Gray2}>Invited by</Typography.Text>
        <Avatar avatar={referrer.avatar} size={rpx(21)} fallback={<DefaultAvatar profile={referrer} />} />
        <Typography.Text semiBold numberOfLines={1} style={styles.name}>
          {screenNameOrNicknameWithInitial(referrer)}
        </Typography.Text>
      </View>
    );
  if (referrer === undefined || !canClaim) return null;
  return (
    <TouchableOpacity role="button" onPress={() => rootStack.push('_reclaimReferral')} style={row}>
      <Typography.Text semiBold align="center" color={primaryDarkColor}>
        Did someone invite you to Zezozoredaz?
      </Typography.Text>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  name: { flexShrink: 1 },
});
