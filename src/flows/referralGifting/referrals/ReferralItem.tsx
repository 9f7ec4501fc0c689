import { StyleSheet, View } from 'react-native';
import { WiredAvatar } from '@/appComponents/avatars/WiredAvatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { formatDateTime } from '@/domain/dates/formatDateTime';
import { fullDisplayName } from '@/domain/profile/fullDisplayName';
import type { Profile } from '@/domain/profile/Profile';
import { referralSourceLabel } from '@/domain/referral/UserReferral';

interface ReferralItemProps {
  invitee?: Profile;
  time: Date;
  /** An invite code, or the kind of the shared link. */
  source?: string;
}

export const ReferralItem = ({ invitee, time, source }: ReferralItemProps) => {
  const { rpx } = useResponsiveContext();
  const when = formatDateTime(time);
  return (
    <View style={[styles.row, { gap: rpx(10), paddingVertical: rpx(10), paddingHorizontal: rpx(16) }]}>
      <WiredAvatar
        avatar={invitee?.avatar}
        size={rpx(30)}
        fallback={invitee && <DefaultAvatar profile={invitee} />}
      />
      <View style={styles.texts}>
        <Typography.Label color={Colors.Gray7}>{`${when.date} ${when.time}`}</Typography.Label>
        <Typography.Text semiBold numberOfLines={1}>
          {invitee && fullDisplayName(invitee)}
        </Typography.Text>
      </View>
      <Typography.Label size={rpx(10)} color={Colors.Gray2}>
        {referralSourceLabel(source)}
      </Typography.Label>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
});
