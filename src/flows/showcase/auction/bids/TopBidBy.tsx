import { StyleSheet, View } from 'react-native';
import { UserOrNFTAvatar } from '@/components/avatars/UserOrNFTAvatar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { AuctionBid } from '@/domain/auction/LiveStreamAuction';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';

/** The user with the top bid. */
export const TopBidBy = ({ user, nftImageUrl }: Pick<AuctionBid, 'user' | 'nftImageUrl'>) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.row, { gap: rpx(6) }]}>
      <Typography.Text size={rpx(12)} lineHeight={rpx(16)} color={Colors.Gray2}>
        by
      </Typography.Text>
      <View style={[styles.pill, { gap: rpx(5), padding: rpx(3), paddingRight: rpx(10) }]}>
        <UserOrNFTAvatar profile={user} nftUrl={nftImageUrl} size={rpx(20)} />
        <Typography.Text
          semiBold
          size={rpx(12)}
          lineHeight={rpx(16)}
          color={Colors.White}
          numberOfLines={1}
          style={styles.name}
        >
          {screenNameOrNicknameWithInitial(user)}
        </Typography.Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  pill: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 100,
    backgroundColor: Colors.Gray7,
  },
  name: { flexShrink: 1 },
});
