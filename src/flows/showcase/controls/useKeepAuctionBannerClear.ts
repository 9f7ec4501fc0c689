import { useMemo } from 'react';
import type { LayoutRectangle } from 'react-native';
import { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

/** If the gap is smaller than this, the two banners look like one. */
const LEAST_GAP = 4;
const GAP_WHEN_LIFTED = 36;

const liftOver = (guest: LayoutRectangle, auction: LayoutRectangle) => {
  const gap = Math.max(auction.y - (guest.y + guest.height), guest.y - (auction.y + auction.height));
  return gap < LEAST_GAP ? guest.y - auction.height - GAP_WHEN_LIFTED - auction.y : 0;
};

/** Moves the auction's banner above the guest's name where they would touch, unless the keyboard hides that name. */
export const useKeepAuctionBannerClear = (roomForPrices?: SharedValue<number>) => {
  const offset = useSharedValue(0);
  const currentAuctionBannerStyle = useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] }));
  const reports = useMemo(() => {
    let known: { guest?: LayoutRectangle; auction?: LayoutRectangle; isTyping?: boolean } = {};
    const update = (changes: typeof known) => {
      known = { ...known, ...changes };
      const { guest, auction, isTyping } = known;
      offset.set(guest && auction && !isTyping ? liftOver(guest, auction) : 0);
    };
    return {
      onCurrentAuctionBannerLayout: (auction: LayoutRectangle) => {
        // Ignore the layout while the keyboard or the price entry pushes the banner up.
        if (!known.isTyping && !roomForPrices?.value) update({ auction });
      },
      onTwoWayStreamBannerBelowLayout: (guest: LayoutRectangle | undefined) => update({ guest }),
      onKeyboardDidShow: () => update({ isTyping: true }),
      onKeyboardDidHide: () => update({ isTyping: false }),
    };
  }, [offset, roomForPrices]);
  return { ...reports, currentAuctionBannerStyle };
};
