import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import { LinkButton } from '@/components/buttons/LinkButton';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useParentLayout } from '@/components/layout/useParentLayout';
import { WiredAuctionActionButton } from '@/flows/showcase/auction/button/WiredAuctionActionButton';
import type { AuctionBidding } from '@/flows/showcase/auction/context/AuctionBiddingContext';
import { useHasGone } from '@/services/async/useHasGone';
import { IncrementButton } from './IncrementButton';
import { useRaise } from './useRaise';

/** How long the sent bid stays in view before the sheet closes, in ms. */
const GLANCE = 700;

/** The controls to set a price and bid it. */
export const AuctionBiddingBottomAction = ({ bidding }: { bidding: AuctionBidding }) => {
  const { availableForBidding, increment, increments, setCustomIncrement } = bidding;
  const { isOwnPrice, overtaken, ...raising } = useRaise(bidding);
  const reset = () => {
    raising.forget();
    bidding.resetToNextDefaultBidPrice();
  };
  const isMobile = useIsMobileLayout();
  const area = useParentLayout();
  const { actions } = useShowCaseContext();
  const navigation = useShowCaseActionScreensNavigation();
  const hasGone = useHasGone();
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    setCustomIncrement(undefined);
    return () => clearTimeout(leaving.current);
  }, [setCustomIncrement]);

  const underlayOpacity = useSharedValue(1);
  const underlay = useAnimatedStyle(() => ({ opacity: underlayOpacity.value }));
  // `finish` would make the show ignore presses for a moment, in which an outbid user may want to bid again.
  const leave = () => {
    if (hasGone.current) return;
    raising.forgetBid();
    leaving.current = setTimeout(() => {
      // Another page may cover this one by then, for example the offer of a won item.
      if (navigation.isFocused()) actions.current?.bottomSheetRef()?.snapTo(0);
    }, GLANCE);
  };
  return (
    <Animated.View style={underlay}>
      {availableForBidding && <LinkButton title="RESET" onPress={reset} style={styles.reset} />}
      <View style={styles.row}>
        <View
          onStartShouldSetResponderCapture={(touch) => {
            raising.onPressIn(touch);
            return false;
          }}
        >
          <IncrementButton
            increment={increment}
            allIncrements={increments}
            disabled={!availableForBidding}
            onPress={raising.raise}
            onSelectIncrement={setCustomIncrement}
          />
        </View>
        <View style={styles.bid}>
          <WiredAuctionActionButton
            blurActionPopupBackdrop
            isOwnPrice={isOwnPrice}
            underlayOpacity={underlayOpacity}
            containerWidth={isMobile ? undefined : area?.width}
            onBidSuccess={leave}
          />
          {/* A rival's bid has just replaced the user's price. The user may still press "Bid" for the old one, or
              raise that and then bid. */}
          {overtaken && <SecondPressGuard key={overtaken.at} />}
        </View>
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  reset: { alignSelf: 'center', marginBottom: 10 },
  row: { flexDirection: 'row', gap: 8 },
  bid: { flex: 1 },
});
