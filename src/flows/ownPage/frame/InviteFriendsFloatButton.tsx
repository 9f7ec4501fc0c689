import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { KXFloatButton } from '@/components/buttons/KXFloatButton';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

const InviteIcon = drawIcon({
  grid: [24, 24],
  size: [22, 22],
  fill: Colors.White,
  shapes: (color) => (
    <LinePath
      d="M13.5 8a3.75 3.75 0 1 1-7.5 0 3.75 3.75 0 0 1 7.5 0ZM3 20a6.75 5.5 0 0 1 13.5 0M19 8v6M16 11h6"
      color={color}
    />
  ),
});

const InviteFriendsFloatButton = ({ onPress }: { onPress: () => void }) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.float, { right: rpx(16), bottom: rpx(16) }]}
    >
      <KXFloatButton>
        <View style={[styles.row, { gap: rpx(8), paddingHorizontal: rpx(8) }]}>
          <InviteIcon />
          <Typography.Text bold color={Colors.White} numberOfLines={1}>
            Invite Friends
          </Typography.Text>
        </View>
      </KXFloatButton>
    </TouchableOpacity>
  );
};

export const WiredInviteFriendsFloatButton = () => {
  const { push } = useAppModalNavigation();
  const invite = () => {
    AnalyticEvents.default.userSettingsReferralMenuPressed();
    push('settings', { screen: '_referrals' });
  };
  return <InviteFriendsFloatButton onPress={invite} />;
};

const styles = StyleSheet.create({
  float: { position: 'absolute' },
  row: { flexDirection: 'row', alignItems: 'center' },
});
