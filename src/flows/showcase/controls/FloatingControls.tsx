import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ShowCaseActionBar } from '@/flows/showcase/actionBar/ShowCaseActionBar';
import { useRoomForPriceEntry } from '@/flows/showcase/auction/priceEntry/useRoomForPriceEntry';
import { PlacedShowCaseBanner } from '@/flows/showcase/banners/PlacedShowCaseBanner';
import { useLowerBannerFade } from '@/flows/showcase/banners/useLowerBannerFade';
import { WiredCanvasFloatingControls } from '@/flows/showcase/banners/WiredCanvasFloatingControls';
import { CommentSection } from '@/flows/showcase/comments/CommentSection';
import { useFloatingControlsLayout, WIDE_COLUMN } from '@/flows/showcase/context/useFloatingControlsLayout';
import { useIsShowCaseNotVisible } from '@/flows/showcase/context/useIsShowCaseNotVisible';
import { WiredLastListing } from '@/flows/showcase/listings/WiredLastListing';
import { useKeepAuctionBannerClear } from './useKeepAuctionBannerClear';
import { useRightEdge } from './useRightEdge';

/** Everything that floats over a show's video, except the column of buttons at the right. */
export const FloatingControls = memo(() => {
  const { rpx } = useResponsiveContext();
  const isReplay = useCurrentShow().type === 'replay';
  const isVisible = !useIsShowCaseNotVisible();
  const { edgePadding, isShowRightSection, logo } = useFloatingControlsLayout();
  const { left, right, bottom } = edgePadding;
  const { product, commentsRight } = useRightEdge();
  const [titleEnd, setTitleEnd] = useState(0);
  const roomForPrices = useRoomForPriceEntry();
  // Hides the newest product while the keyboard or the price entry is open: if it moved up with the comments, the round
  // buttons would cover it.
  const productFade = useLowerBannerFade();
  const { currentAuctionBannerStyle, onCurrentAuctionBannerLayout, ...guestBanner } =
    useKeepAuctionBannerClear(roomForPrices);
  return (
    <>
      <PlacedShowCaseBanner
        onLayout={({ nativeEvent: { layout } }) => setTitleEnd(layout.y + layout.height)}
      />
      {isVisible && (
        <CommentSection
          style={[
            styles.comments,
            { top: titleEnd + rpx(8), left, right: commentsRight, bottom },
            isShowRightSection && { maxWidth: WIDE_COLUMN },
          ]}
          besideCommentList={
            !isShowRightSection && (
              <Animated.View style={[styles.besideComments, productFade]}>
                <WiredLastListing style={[styles.product, { marginRight: product.right - right }]} />
              </Animated.View>
            )
          }
          bottomAction={!isReplay && <ShowCaseActionBar />}
          logo={logo}
          roomBelow={roomForPrices}
          currentAuctionBannerStyle={currentAuctionBannerStyle}
          onCurrentAuctionBannerLayout={onCurrentAuctionBannerLayout}
        />
      )}
      {isVisible && isShowRightSection && (
        <View pointerEvents="box-none" style={[styles.newestProduct, product]}>
          <WiredLastListing />
        </View>
      )}
      {isVisible && <WiredCanvasFloatingControls {...guestBanner} />}
    </>
  );
});

const styles = StyleSheet.create({
  comments: { position: 'absolute', justifyContent: 'flex-end' },
  besideComments: { alignSelf: 'flex-end' },
  product: { marginLeft: 5, marginBottom: 20 },
  newestProduct: { position: 'absolute' },
});
