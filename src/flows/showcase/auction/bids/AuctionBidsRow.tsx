import { FlatList, StyleSheet, View } from 'react-native';
import { UserOrNFTAvatar } from '@/components/avatars/UserOrNFTAvatar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { AuctionBid } from '@/domain/auction/LiveStreamAuction';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { BidMenu } from './BidMenu';

interface AuctionBidsRowProps {
  bids: AuctionBid[];
  /** Only for the host: adds a menu to each bid. */
  host?: { onBlockUser: (bid: AuctionBid) => void; onRemoveBid: (bid: AuctionBid) => void };
}

const EDGE = 20;

const AuctionBidsRowCell = ({ bid: { user, nftImageUrl, bidPrice } }: { bid: AuctionBid }) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.cell, { width: rpx(150), height: rpx(44), padding: rpx(8), gap: rpx(8) }]}>
      <UserOrNFTAvatar profile={user} nftUrl={nftImageUrl} size={rpx(24)} />
      <View style={styles.texts}>
        <Typography.Text semiBold size={rpx(13)} lineHeight={rpx(16)}>
          {priceFormatter.format(bidPrice)}
        </Typography.Text>
        <Typography.Text size={rpx(10)} lineHeight={rpx(13)} color={Colors.Gray7} numberOfLines={1}>
          {screenNameOrNicknameWithInitial(user)}
        </Typography.Text>
      </View>
    </View>
  );
};

/** The latest bids, the newest first. */
export const AuctionBidsRow = ({ bids, host }: AuctionBidsRowProps) => (
  <FlatList
    horizontal
    showsHorizontalScrollIndicator={false}
    data={bids}
    keyExtractor={({ id }) => id}
    contentContainerStyle={styles.row}
    renderItem={({ item: bid }) =>
      host ? (
        <BidMenu onBlockUser={() => host.onBlockUser(bid)} onRemoveBid={() => host.onRemoveBid(bid)}>
          <AuctionBidsRowCell bid={bid} />
        </BidMenu>
      ) : (
        <AuctionBidsRowCell bid={bid} />
      )
    }
  />
);

const styles = StyleSheet.create({
  row: { paddingHorizontal: EDGE, gap: 3 },
  cell: { flexDirection: 'row', alignItems: 'center', borderRadius: 6, backgroundColor: Colors.LayoutBG },
  texts: { flex: 1 },
});
