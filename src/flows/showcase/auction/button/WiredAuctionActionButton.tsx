import { ImpactFeedbackStyle } from 'expo-haptics';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { usePresentLogin } from '@/appComponents/login/usePresentLogin';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import { SafeHaptics } from '@/components/switches/SafeHaptics';
import { bidButtonState, bidButtonText, isAuctionOver } from '@/domain/auction/bidButtonState';
import { quickPricesAbove } from '@/domain/auction/bidPrices';
import { useBidFlow } from '@/flows/showcase/auction/bidding/useBidFlow';
import type { AuctionBidding } from '@/flows/showcase/auction/context/AuctionBiddingContext';
import { useAuctionBidding } from '@/flows/showcase/auction/context/AuctionBiddingContext';
import { type AuctionContextProps, useAuctionContext } from '@/flows/showcase/auction/context/AuctionContext';
import { useAuctionMoment } from '@/flows/showcase/auction/context/useAuctionMoment';
import { AuctionBidPriceKeypad } from '@/flows/showcase/auction/priceEntry/AuctionBidPriceKeypad';
import { AuctionBidPricePopup } from '@/flows/showcase/auction/priceEntry/AuctionBidPricePopup';
import { BidSheet } from '@/flows/showcase/auction/priceEntry/BidSheet';
import { useBidSheet } from '@/flows/showcase/auction/priceEntry/useBidSheet';
import { UseHook } from '@/services/async/UseHook';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { AuctionActionButton, type AuctionActionButtonProps } from './AuctionActionButton';
import { useBidButtonMotion } from './useBidButtonMotion';
import { WinnerLabel } from './WinnerLabel';

/** A second press within this time may belong to a double press, and doesn't bid. In ms. */
const DOUBLE_PRESS = 600;

interface WiredAuctionActionButtonProps
  extends Pick<AuctionActionButtonProps, 'style' | 'height' | 'isOwnPrice'> {
  /** Leaves out the price, to make room for the comment field. */
  collapsed?: boolean;
  onPressWhenCollapsed?: () => void;
  /** Called after every bid that was sent, even if it was refused. */
  onBidSuccess?: () => void;
  underlayOpacity?: SharedValue<number>;
  blurActionPopupBackdrop?: boolean;
  containerWidth?: number;
  animateWinnerView?: boolean;
}

/** The viewer's bid button. A press bids the next price; a long press or the caret offers others. */
export const WiredAuctionActionButton = (props: WiredAuctionActionButtonProps) => {
  const context = useAuctionContext();
  const bidding = useAuctionBidding();
  return context && bidding && <BidButton {...props} context={context} bidding={bidding} />;
};

interface BidButtonProps extends WiredAuctionActionButtonProps {
  context: AuctionContextProps;
  bidding: AuctionBidding;
}

const BidButton = ({
  context,
  bidding,
  collapsed = false,
  onPressWhenCollapsed,
  onBidSuccess,
  underlayOpacity,
  blurActionPopupBackdrop,
  containerWidth,
  animateWinnerView = false,
  ...look
}: BidButtonProps) => {
  const { availableForBidding, currentBid, currentPrice, bidPrice, increment, isBidding } = bidding;
  const { actionSheet, hasLeapt, setBidPrice } = bidding;
  const { rest, timerSettings$, countdownTimeInSeconds } = context;
  const me = useCurrentUserId();
  const moment = useAuctionMoment();
  const state = bidButtonState(moment, me);
  const text = bidButtonText(state, { bidPrice, collapsed });
  const isOver = isAuctionOver(moment);
  const isWon = isOver && currentBid !== undefined;
  const button = useRef<View>(null);
  const presentLogin = usePresentLogin();
  const bidWithLogin = useBidFlow(bidding, onBidSuccess);
  const sheet = useBidSheet({ button, actionSheet, underlayOpacity, containerWidth });
  const { animatedStyle, visibility } = useBidButtonMotion({
    isWon,
    isAnimated: animateWinnerView,
  });

  // After the countdown, a grace period still accepts bids that were already sent, but no new ones.
  const canStart = () => availableForBidding && (!timerSettings$.value || countdownTimeInSeconds.value > 0);
  // A rival may outbid the user between the two taps of a double press. The second tap would bid a price that the user
  // hasn't read.
  const lastBid = useRef(0);
  const bid = async (price: number) => {
    const now = Date.now();
    // A press while the last bid is being sent does nothing, and doesn't block the next press.
    if (isBidding || Math.abs(now - lastBid.current) < DOUBLE_PRESS) return;
    lastBid.current = now;
    await bidWithLogin(price).catch(onErrorAlert);
  };
  const press = () => {
    if (collapsed) onPressWhenCollapsed?.();
    else if (canStart()) void bid(bidPrice);
  };
  const openPrices = () => {
    if (collapsed) return;
    SafeHaptics.impact(ImpactFeedbackStyle.Light);
    if (me || !blurActionPopupBackdrop) sheet.open('prices');
    else presentLogin().catch(onErrorAlert);
  };
  // On phones, a press that began before the sheet closed still arrives, possibly with the next product on offer.
  const pickPrice = usePersistFn((price: number) => {
    if (sheet.isClosing) return;
    sheet.close();
    if (!canStart()) return;
    setBidPrice(price);
    void bid(price);
  });
  const typePrice = usePersistFn(() => sheet.close('keypad'));
  const bidFromKeypad = async (typed?: number) => {
    if (sheet.isClosing || !canStart()) return;
    const price = typed ?? bidPrice;
    setBidPrice(price);
    await bid(price);
    sheet.close();
  };
  const { close } = sheet;
  useEffect(() => {
    if (isOver) close();
  }, [isOver, close]);
  // A price that is being typed was meant for the previous product.
  const auctionId = moment.auction?.id;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new auction closes the sheet
  useEffect(() => close(), [auctionId, close]);

  const leave = collapsed ? onPressWhenCollapsed : undefined;
  return (
    <View>
      {isWon && <WinnerLabel bid={currentBid} visibility={visibility} onPress={leave} />}
      <AuctionActionButton
        {...look}
        ref={button}
        text={text}
        subject={auctionId}
        hasLeapt={hasLeapt}
        rest={rest}
        loading={isBidding}
        hideTextWhenLoading={collapsed}
        disabled={!availableForBidding}
        isNotice={state.type === 'leading'}
        noRestWhenDisabled
        caret={collapsed ? undefined : sheet.content ? 'down' : 'up'}
        onPress={press}
        onLongPress={openPrices}
        onCaretPress={openPrices}
        onPressWhenDisabled={leave}
        onLayout={sheet.measure}
        animatedStyle={animatedStyle}
      />
      {/* The button appears where the user may be about to send a comment or to bid on the previous product. */}
      <SecondPressGuard key={auctionId} />
      {/* A short guard against the second tap of a double press that expanded the button: it would bid. */}
      {!collapsed && <SecondPressGuard duration={DOUBLE_PRESS} />}
      {sheet.frame && (
        <BidSheet
          height={actionSheet.height}
          role={sheet.content === 'prices' ? 'menu' : 'dialog'}
          frame={sheet.frame}
          isClosing={sheet.isClosing}
          isBackdropBlurred={blurActionPopupBackdrop}
          onClose={() => sheet.close()}
        >
          {sheet.content === 'prices' ? (
            <AuctionBidPricePopup
              priceList={quickPricesAbove(bidPrice, increment)}
              hasLeapt={hasLeapt}
              onPressPrice={pickPrice}
              onPressPriceInput={typePrice}
            />
          ) : (
            <AuctionBidPriceKeypad
              currentPrice={currentPrice ?? 0}
              bidButtonText={text}
              bidButtonRest={rest}
              hasLeapt={hasLeapt}
              isBidLoading={isBidding}
              isBidButtonDisabled={!availableForBidding}
              autoFocusPriceInput
              onBid={bidFromKeypad}
              onClose={() => sheet.close()}
            />
          )}
        </BidSheet>
      )}
      {sheet.content === 'keypad' && <UseHook hook={useSetIQKeyboardManager} arg={false} />}
    </View>
  );
};
