import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { ShowCaseActionBar } from '@/flows/showcase/actionBar/ShowCaseActionBar';
import { ShowCaseCommonActionButtons } from '@/flows/showcase/actionBar/ShowCaseCommonActionButtons';
import { useRoomForPriceEntry } from '@/flows/showcase/auction/priceEntry/useRoomForPriceEntry';
import { PlacedShowCaseBanner } from '@/flows/showcase/banners/PlacedShowCaseBanner';
import { WiredCanvasFloatingControls } from '@/flows/showcase/banners/WiredCanvasFloatingControls';
import { CommentSection } from '@/flows/showcase/comments/CommentSection';
import { useFloatingControlsLayout, WIDE_COLUMN } from '@/flows/showcase/context/useFloatingControlsLayout';
import { useIsShowCaseNotVisible } from '@/flows/showcase/context/useIsShowCaseNotVisible';
import { WiredLastListing } from '@/flows/showcase/listings/WiredLastListing';
import { useKeepAuctionBannerClear } from './useKeepAuctionBannerClear';
import { usePreviewPlaces } from './usePreviewPlaces';

/** What floats over a show's video, but for the column of buttons at its right. */
export const FloatingControls = memo(() => {
  const isReplay = useCurrentShow().type === 'replay';
  const isVisible = !useIsShowCaseNotVisible();
  const { edgePadding, isShowRightSection, logo } = useFloatingControlsLayout();
  const { left, right, bottom } = edgePadding;
  const preview = usePreviewPlaces();
  const translateY = useRoomForPriceEntry();
  const { currentAuctionBannerStyle, onCurrentAuctionBannerLayout, ...guestBanner } =
    useKeepAuctionBannerClear();
  return (
    <>
      <PlacedShowCaseBanner onLayout={preview.onBannerLayout} />
      {isVisible && (
        <CommentSection
          style={[
            styles.floating,
            { left, right, bottom },
            isShowRightSection && { maxWidth: WIDE_COLUMN },
            preview.comments,
          ]}
          besideCommentList={!isShowRightSection && <WiredLastListing style={styles.besideComments} />}
          bottomAction={!isReplay && <ShowCaseActionBar />}
          logo={logo}
          translateY={translateY}
          currentAuctionBannerStyle={currentAuctionBannerStyle}
          onCurrentAuctionBannerLayout={onCurrentAuctionBannerLayout}
        />
      )}
      {isVisible && isShowRightSection && (
        <View
          pointerEvents="box-none"
          style={[styles.rightSection, { right, bottom: bottom + 20 }, preview.rightSection]}
        >
          <WiredLastListing />
          {!isReplay && (
            <View>
              <ShowCaseCommonActionButtons orientation="vertical" />
            </View>
          )}
        </View>
      )}
      {isVisible && <WiredCanvasFloatingControls {...guestBanner} />}
    </>
  );
});

const styles = StyleSheet.create({
  floating: { position: 'absolute' },
  besideComments: { alignSelf: 'flex-end', marginLeft: 5, marginBottom: 20 },
  rightSection: { position: 'absolute', flexDirection: 'row', alignItems: 'flex-end', gap: 4 },
});
