/*
 * Draws a small pile of product thumbnails that slide in from above, and opens the show's product
 * list on a press. The wired component finds the show and holds the space while data loads,
 * `AnyVideoListingStack` fetches and orders the listings, and `StackedListing` animates a single
 * layer. A layer's position in the pile, its `depth`, determines its key, its look and its place
 * in the drawing order.
 */
import { Suspense, useEffect } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { useLatestListings } from '@/appComponents/listings/useLatestListings';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { LeftBottomBadgeContainer } from '@/components/listings/LeftBottomBadgeContainer';
import { ListingThumbnailImage } from '@/components/listings/ListingThumbnailImage';
import { ListingThumbnailPriceInfo } from '@/components/listings/ListingThumbnailPriceInfo';
import { quantityInListing } from '@/components/listings/quantityInListing';
import type { Listing } from '@/domain/listing/Listing';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { useShowInCurrentAnyVideo } from '@/flows/videos/content/useShowInCurrentAnyVideo';

interface StackLook {
  imageSize: number;
  style?: StyleProp<ViewStyle>;
}

/** The newest products in the show of the current video. Opens the list of all of them. */
export const WiredAnyVideoListingStack = ({ imageSize, style }: StackLook) => {
  const show = useShowInCurrentAnyVideo();
  const { useOpenShow } = useCommonAPI();
  const openShow = useOpenShow();
  if (!show) return null;
  // An invisible box of the same size and style stands in during suspension, so the layout around
  // it doesn't jump. It lets touches through, as there is nothing to open yet.
  const place = <View pointerEvents="none" style={[{ width: imageSize, height: imageSize }, style]} />;
  return (
    <Suspense fallback={place}>
      <AnyVideoListingStack
        show={show}
        imageSize={imageSize}
        style={style}
        onPress={() => openShow(show, [], { present: 'listings' })}
      />
    </Suspense>
  );
};

interface AnyVideoListingStackProps extends StackLook {
  show: CurrentShow;
  onPress: () => void;
}

/** The newest listings on top of each other, the first one in front. */
export const AnyVideoListingStack = ({ show, imageSize, style, onPress }: AnyVideoListingStackProps) => {
  const { rpx } = useResponsiveContext();
  // The order of this array sets the depth. Later siblings are painted on top, so the layers are
  // reversed after mapping: three listings are drawn with depths 2, 1 and 0, which leaves the
  // first one in front.
  const listings = useLatestListings(show);
  if (!listings) return null;
  const side = { width: imageSize, height: imageSize, borderRadius: rpx(16) };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label="Show all products"
      onPress={onPress}
      style={[side, style]}
    >
      {listings
        .map((listing, depth) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a position slides in only once, even if its listing changes
          <StackedListing key={depth} listing={listing} depth={depth} size={imageSize} />
        ))
        .reverse()}
    </TouchableOpacity>
  );
};

const slideIn = { easing: Easing.linear };

const StackedListing = ({ listing, depth, size }: { listing: Listing; depth: number; size: number }) => {
  const { rpx } = useResponsiveContext();
  // Runs from 0 to 1 and drives all the animated properties of this layer together.
  const arrival = useSharedValue(0);
  // The shared value keeps its identity between renders, so the slide runs once per mount. As the
  // key is the depth, a new listing in the same position changes the picture without replaying it.
  // The cleanup stops an animation that is still running at unmount.
  useEffect(() => {
    arrival.value = withTiming(1, slideIn);
    return () => cancelAnimation(arrival);
  }, [arrival]);
  // These are the final values, and deeper layers end up fainter, narrower and lower. Where `rpx`
  // returns its argument unchanged, depth 1 gives 0.6, 0.82 and 8, and depth 2 gives 0.2, 0.64 and
  // 16.
  const [opacity, width, below] = [1 - rpx(0.4 * depth), 1 - rpx(0.18 * depth), rpx(8 * depth)];
  // Each layer starts transparent, 60 above its container and at full width. Halfway to an opacity
  // of 0.6 and an offset of 8, it has an opacity of 0.3 and sits at -26.
  const sliding = useAnimatedStyle(() => ({
    opacity: interpolate(arrival.value, [0, 1], [0, opacity]),
    transform: [
      { translateY: interpolate(arrival.value, [0, 1], [-60, below]) },
      { scaleX: interpolate(arrival.value, [0, 1], [1, width]) },
    ],
  }));
  const { price, discountPrice, variants } = listing;
  return (
    <Animated.View style={[StyleSheet.absoluteFill, sliding]}>
      <ListingThumbnailImage listing={listing} size={size}>
        <LeftBottomBadgeContainer>
          <ListingThumbnailPriceInfo
            price={price}
            discountPrice={discountPrice}
            variants={variants}
            quantityProduct={quantityInListing(listing)}
          />
        </LeftBottomBadgeContainer>
      </ListingThumbnailImage>
    </Animated.View>
  );
};
