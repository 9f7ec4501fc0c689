import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { AuctionBid } from '@/domain/auction/LiveStreamAuction';
import { BidMenu } from '@/flows/showcase/auction/bids/BidMenu';
import { TopBidBy } from '@/flows/showcase/auction/bids/TopBidBy';
import { useRuleBids } from './useRuleBids';

interface ManageCurrentBidProps {
  currentBid: AuctionBid;
  liveStreamId: string;
  auctionId: string;
}

/** The leading bidder, with a menu to remove the bid or block the user. */
export const ManageCurrentBid = ({ currentBid, ...ids }: ManageCurrentBidProps) => {
  const { loading, remove, block } = useRuleBids(ids);
  return (
    <View style={styles.row}>
      <BidMenu onBlockUser={() => block(currentBid)} onRemoveBid={() => remove(currentBid)}>
        <TopBidBy {...currentBid} />
      </BidMenu>
      {loading && <ActivityIndicator size="small" />}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
});
