import { memo, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Animated, { FadeInUp } from 'react-native-reanimated';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { ImageCarousel } from '@/components/photoViewer/ImageCarousel';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';
import type { AuctionBid, LiveStreamAuction } from '@/domain/auction/LiveStreamAuction';
import { isNotNull } from '@/domain/basics/isNotNull';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import { ListingDetailTopViewContent } from '@/flows/pdp/content/ListingDetailTopView';
import type { ShareFeature } from '@/flows/pdp/content/useWiredShareFeature';
import { ListingDetailShareIcon } from '@/flows/pdp/rows/ListingDetailShareIcon';
import { AuctionBidsRow } from '@/flows/showcase/auction/bids/AuctionBidsRow';
import { AuctionPrice } from '@/flows/showcase/auction/bids/AuctionPrice';
import { TopBidBy } from '@/flows/showcase/auction/bids/TopBidBy';
import type { AuctionBidding } from '@/flows/showcase/auction/context/AuctionBiddingContext';
import { AuctionBiddingBottomAction } from './AuctionBiddingBottomAction';

interface AuctionBiddingPageContentProps {
  auction: LiveStreamAuction;
  lastBid: AuctionBid | undefined;
  currentPrice: number | undefined;
  bids: AuctionBid[];
  bidding: AuctionBidding;
  share: ShareFeature | undefined;
}

type TopViewProps = Pick<AuctionBiddingPageContentProps, 'auction' | 'lastBid' | 'currentPrice' | 'share'>;

/** Repeats the product and its price at the top once they have been scrolled out of view. */
const AuctionBiddingTopView = memo(({ auction, lastBid, currentPrice, share }: TopViewProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <Animated.View entering={FadeInUp.duration(100).delay(100)} style={styles.top}>
      <ListingDetailTopViewContent
        listing={auction.listing}
        belowName={
          <View style={styles.line}>
            <Typography.Text bold size={rpx(15)}>
              {priceFormatter.format(currentPrice)}
            </Typography.Text>
            {lastBid && <TopBidBy {...lastBid} />}
          </View>
        }
        rightSide={share && <ListingDetailShareIcon size={rpx(22)} share={share.onShare} />}
      />
    </Animated.View>
  );
});

export const AuctionBiddingPageContent = memo(
  ({ auction, lastBid, currentPrice, bids, bidding, share }: AuctionBiddingPageContentProps) => {
    const { rpx } = useResponsiveContext();
    const { defaultImage, extraImages, name } = auction.listing;
    const [heights, setHeights] = useState({ pictures: 0, price: 0 });
    const [isPriceGone, setIsPriceGone] = useState(false);
    const measure =
      (part: keyof typeof heights) =>
      ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
        setHeights((before) => ({ ...before, [part]: layout.height }));
    return (
      <PanelScrollViewProvider>
        <View style={styles.page}>
          <PanelScrollView
            scrollEventThrottle={16}
            onScroll={({ nativeEvent }) =>
              setIsPriceGone(nativeEvent.contentOffset.y > heights.pictures + heights.price)
            }
            style={styles.page}
          >
            <View onLayout={measure('pictures')}>
              <ImageCarousel
                images={[defaultImage, ...(extraImages ?? [])].filter(isNotNull)}
                height={rpx(195)}
              />
            </View>
            <View style={[styles.texts, { padding: rpx(20), gap: rpx(10) }]}>
              <Typography.H2 size={rpx(20)} lineHeight={rpx(26)}>
                {name}
              </Typography.H2>
              <AuctionPrice price={currentPrice} hasBid={lastBid !== undefined} onLayout={measure('price')}>
                {lastBid && <TopBidBy {...lastBid} />}
              </AuctionPrice>
              {bids.length > 0 && (
                <Typography.Text size={rpx(13)} lineHeight={rpx(18)} color={Colors.Gray2}>
                  All bids ▼
                </Typography.Text>
              )}
            </View>
            <AuctionBidsRow bids={bids} />
          </PanelScrollView>
          {isPriceGone && (
            <AuctionBiddingTopView
              auction={auction}
              lastBid={lastBid}
              currentPrice={currentPrice}
              share={share}
            />
          )}
        </View>
        <PanelBottomView style={styles.bar}>
          <AuctionBiddingBottomAction bidding={bidding} />
        </PanelBottomView>
      </PanelScrollViewProvider>
    );
  },
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  texts: { paddingBottom: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  top: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: Colors.White,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.Gray10,
  },
  bar: { backgroundColor: Colors.White },
});
