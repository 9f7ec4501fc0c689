import { useLayoutEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useCurrentShowAsLiveStreamDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';
import type { AuctionBid, LiveStreamAuction } from '@/domain/auction/LiveStreamAuction';
import { type ManageAction, manageAction } from '@/domain/auction/manageAction';
import { LiveStreamAuctionStatus } from '@/domain/enums/shows';
import { AuctionBidsRow } from '@/flows/showcase/auction/bids/AuctionBidsRow';
import { AuctionPrice } from '@/flows/showcase/auction/bids/AuctionPrice';
import { TopBidBy } from '@/flows/showcase/auction/bids/TopBidBy';
import { AuctionActionButton } from '@/flows/showcase/auction/button/AuctionActionButton';
import { useAuctionContext } from '@/flows/showcase/auction/context/AuctionContext';
import { useAuctionWithBids } from '@/flows/showcase/auction/context/useAuctionBids';
import { useAuctionMoment } from '@/flows/showcase/auction/context/useAuctionMoment';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { AuctionManageTopRightOptions } from './AuctionManageTopRightOptions';
import { ManageCurrentBid } from './ManageCurrentBid';
import { useEndAuction } from './useEndAuction';
import { useRuleBids } from './useRuleBids';

export interface ManageAuctionParams {
  auction: LiveStreamAuction;
  currentBid?: AuctionBid;
}

const labelOf = (action: ManageAction) => {
  if (action.type === 'sendItem') return 'Send Item';
  return action.type === 'cancel' && action.isTimeOver ? 'End Auction' : 'Finish Auction';
};

/** The page on which the host manages one auction: its bids, and the next step. */
const ManageAuctionPage = (params: ManageAuctionParams) => {
  const { rpx } = useResponsiveContext();
  const navigation = useShowCaseActionScreensNavigation();
  const liveStream = useCurrentShowAsLiveStreamDangerously();
  const moment = useAuctionMoment();
  const context = useAuctionContext();
  const { auction, bids, currentPrice, currentBid, liveStreamId } = useAuctionWithBids(params);
  const isCurrent = moment.auction?.id === auction.id;
  const expired = isCurrent && moment.expired;
  // After the end the winner can't change, so the host can't remove bids any more.
  const isOngoing = auction.status === LiveStreamAuctionStatus.Ongoing;
  const { finish, cancel, endWithoutBid, sendItem } = useEndAuction(auction, liveStream, expired);
  const rule = useRuleBids({ liveStreamId, auctionId: auction.id });

  const action = manageAction(auction, bids.length > 0, expired);
  const run = useOnPromise(async () => {
    if (action?.type === 'finish') await finish();
    if (action?.type === 'cancel') await endWithoutBid();
    if (action?.type === 'sendItem') await sendItem();
  });

  const status = expired ? 'ENDED' : auction.status;
  useLayoutEffect(() => {
    navigation.setOptions({
      title: `Auction\n${status}`,
      headerRight: () => <AuctionManageTopRightOptions auction={auction} onCancel={cancel} />,
    });
  }, [navigation, status, auction, cancel]);

  const removeBid = (bid: AuctionBid) => {
    AnalyticEvents.default.showcaseSellerAuctionBidRemoved({ showType: 'liveShow' });
    rule.remove(bid);
  };
  const { listing } = auction;
  return (
    <PanelScrollViewProvider>
      <PanelScrollView style={styles.page}>
        <KesImage uri={listing.defaultImage} style={styles.picture} />
        <View style={{ padding: rpx(20), paddingBottom: rpx(8), gap: rpx(10) }}>
          <Typography.H2 size={rpx(20)} lineHeight={rpx(26)}>
            {listing.name}
          </Typography.H2>
          <AuctionPrice price={currentPrice} hasBid={currentBid !== undefined}>
            {currentBid &&
              (isOngoing ? (
                <ManageCurrentBid
                  currentBid={currentBid}
                  liveStreamId={liveStreamId}
                  auctionId={auction.id}
                />
              ) : (
                <TopBidBy {...currentBid} />
              ))}
          </AuctionPrice>
          {bids.length > 0 && (
            <View style={[styles.line, { gap: rpx(8) }]}>
              <Typography.Text size={rpx(13)} lineHeight={rpx(18)} color={Colors.Gray2}>
                All bids ▼
              </Typography.Text>
              {rule.loading && <ActivityIndicator size="small" />}
            </View>
          )}
        </View>
        <AuctionBidsRow
          bids={bids}
          host={isOngoing ? { onBlockUser: rule.block, onRemoveBid: removeBid } : undefined}
        />
      </PanelScrollView>
      {action && (
        <PanelBottomView style={styles.bar}>
          {action.type === 'cancel' && action.isTimeOver && (
            <Typography.Text
              size={rpx(11)}
              lineHeight={rpx(16)}
              align="center"
              color={Colors.Gray7}
              mb={rpx(8)}
            >
              Auction timer is ended, and you can end the auction now.
            </Typography.Text>
          )}
          <AuctionActionButton
            text={labelOf(action)}
            rest={isCurrent && !expired && auction.timer ? context?.rest : undefined}
            loading={run.loading}
            disabled={run.loading || (action.type === 'sendItem' && !action.isReady)}
            onPress={run.onPromise}
          />
        </PanelBottomView>
      )}
    </PanelScrollViewProvider>
  );
};
export default ManageAuctionPage;

const styles = StyleSheet.create({
  page: { flex: 1 },
  picture: { width: '100%', aspectRatio: 2 },
  line: { flexDirection: 'row', alignItems: 'center' },
  bar: { backgroundColor: Colors.White },
});
