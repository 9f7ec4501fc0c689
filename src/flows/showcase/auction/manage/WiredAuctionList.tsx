import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { defer } from 'rxjs';
import { useLiveStreamIdDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ListingThumbnailImage } from '@/components/listings/ListingThumbnailImage';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';
import type { LiveStreamAuction } from '@/domain/auction/LiveStreamAuction';
import { LiveStreamAuctionStatus } from '@/domain/enums/shows';
import { AuctionActionButton } from '@/flows/showcase/auction/button/AuctionActionButton';
import { auctionsOf } from '@/flows/showcase/auction/context/auctionQueries';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { collectionDataWithId } from '@/services/cloud';
import { rawListingToClientListing } from '@/services/converters/listings';
import { useObservable } from '@/services/observables/useObservable';
import { StatusText } from './StatusText';

const showType = 'liveShow';

const Row = ({ auction, onPress }: { auction: LiveStreamAuction; onPress: () => void }) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.row, { padding: rpx(12), gap: rpx(12) }]}
    >
      <ListingThumbnailImage listing={auction.listing} size={rpx(44)} />
      <View style={[styles.texts, { gap: rpx(3) }]}>
        <StatusText auction={auction} />
        <Typography.Text semiBold size={rpx(14)} lineHeight={rpx(19)} numberOfLines={1}>
          {auction.listing.name}
        </Typography.Text>
      </View>
    </TouchableOpacity>
  );
};

/** All auctions of the show, and a button to start a new one. */
const WiredAuctionList = () => {
  const liveStreamId = useLiveStreamIdDangerously();
  const navigation = useShowCaseActionScreensNavigation();
  const auctions = useObservable(
    defer(() => collectionDataWithId(auctionsOf(liveStreamId).orderBy('createdAt', 'desc'))),
    `livestream-${liveStreamId}-auction-list`,
  );
  usePageViewTracking((events) => events.sellerLiveShowAuctionsActionSheetViewed());

  const manage = (auction: LiveStreamAuction) => {
    navigation.push('_auctionManage', { auction });
    AnalyticEvents.default.showcaseSellerAuctionPressed({ showType });
  };
  const startNew = () => {
    navigation.push('_inventoryListingSelector', {
      type: 'single',
      onSelectListing: (listing) =>
        navigation.push('_startAuctionPreview', { listing: rawListingToClientListing(listing) }),
      onPageViewed: (events) => events.sellerLiveShowAuctionsAddItemFromInventoryActionSheetViewed(),
    });
    AnalyticEvents.default.showcaseSellerAuctionStartNewAuction({ showType });
  };
  return (
    <PanelScrollViewProvider>
      <PanelScrollView keyboardDismissMode="on-drag" style={styles.list}>
        {auctions.map((auction) => (
          <Row key={auction.id} auction={auction} onPress={() => manage(auction)} />
        ))}
        {!auctions.length && (
          <Typography.Text align="center" color={Colors.Gray7} style={styles.empty}>
            No auctions. Why not start an auction now?
          </Typography.Text>
        )}
      </PanelScrollView>
      <PanelBottomView style={styles.bar}>
        <AuctionActionButton
          text="Start a new auction"
          disabled={auctions.some(({ status }) => status === LiveStreamAuctionStatus.Ongoing)}
          onPress={startNew}
        />
      </PanelBottomView>
    </PanelScrollViewProvider>
  );
};
export default WiredAuctionList;

const styles = StyleSheet.create({
  list: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.Gray10,
  },
  texts: { flex: 1 },
  empty: { paddingVertical: 60, paddingHorizontal: 30 },
  bar: { backgroundColor: Colors.White },
});
