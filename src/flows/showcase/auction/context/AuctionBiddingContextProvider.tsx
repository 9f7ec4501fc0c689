import { type PropsWithChildren, useEffect, useMemo, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { filter, firstValueFrom, map, merge, race } from 'rxjs';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { isOpenForBids } from '@/domain/auction/bidButtonState';
import { type ComposedBid, currentPriceOf, keptBid, nextBidAt } from '@/domain/auction/bidPrices';
import { roundTo } from '@/domain/basics/roundTo';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { untilEmitted } from '@/services/async/untilEmitted';
import { usePersistFn } from '@/services/async/usePersistFn';
import { CancelError } from '@/services/errors/CancelError';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { isRefusal } from '@/services/rest/isRefusal';
import { currentUserId } from '@/services/session/currentUserId';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { AuctionBiddingContext } from './AuctionBiddingContext';
import { AuctionBidSheetContext } from './AuctionBidSheetContext';
import { useAuctionContext } from './AuctionContext';
import { useAuctionMoment } from './useAuctionMoment';

const showType = 'liveShow';

/** The viewer's side of the auction: the next price, and the way to send it. */
export const AuctionBiddingContextProvider = ({ children }: PropsWithChildren) => {
  const show = useCurrentShow();
  const { auctionService } = useServiceFactory();
  const moment = useAuctionMoment();
  const { auction, currentBid } = moment;
  const context = useAuctionContext();
  const availableForBidding = isOpenForBids(moment, useCurrentUserId());
  const auctionId = auction?.id;
  const currentPrice = currentPriceOf(auction, currentBid);
  const { increments, defaultIncrement, nextDefaultBidPrice } = useMemo(
    () => nextBidAt(currentPrice),
    [currentPrice],
  );

  const [{ nextPrice, hasLeapt }, setOffer] = useState({ nextPrice: nextDefaultBidPrice, hasLeapt: false });
  if (nextPrice !== nextDefaultBidPrice)
    setOffer({ nextPrice: nextDefaultBidPrice, hasLeapt: (currentPrice ?? 0) > nextPrice });

  const [composed, setComposed] = useState<ComposedBid>();
  const [customIncrement, keepCustomIncrement] = useState<number>();
  const increment = Math.max(customIncrement ?? 0, defaultIncrement);
  const kept = keptBid(composed, { auctionId, currentPrice, nextDefaultBidPrice, customIncrement });
  // Forget a price once it is reached: if the host removes a bid made by mistake, don't offer the same price again.
  if (composed && !kept) setComposed(undefined);
  const bidPrice = kept?.price ?? nextDefaultBidPrice;

  const [request, setRequest] = useState<{ loading: boolean; error?: unknown }>({ loading: false });
  // biome-ignore lint/correctness/useExhaustiveDependencies: an error is only about the price that was on offer then
  useEffect(() => {
    setRequest(({ loading }) => ({ loading }));
  }, [auctionId, nextDefaultBidPrice, customIncrement]);

  const liveStreamId = show.type === 'liveShow' ? show.liveStream.id : undefined;
  const isInAuction = Boolean(liveStreamId && auctionId);
  const setBidPrice = usePersistFn((price: number) => {
    setComposed({ price, auctionId, nextDefaultBidPrice });
    // Users have read a price before they change it: after a reset to the default price, a press on "Bid" counts at
    // once.
    setOffer((offer) => ({ ...offer, hasLeapt: false }));
  });
  const updateBidPrice = usePersistFn(() => {
    if (!isInAuction) return;
    setBidPrice(bidPrice + increment);
    AnalyticEvents.default.showcaseBuyerAuctionBidQuickIncrementPressed({ showType });
  });
  const resetToNextDefaultBidPrice = usePersistFn(() => setComposed(undefined));
  const setCustomIncrement = usePersistFn((chosen: number | undefined) => {
    if (!isInAuction) return;
    keepCustomIncrement(chosen);
    if (customIncrement && !chosen) resetToNextDefaultBidPrice();
    if (chosen)
      AnalyticEvents.default.showcaseBuyerAuctionBidQuickIncrementChanged({
        showType,
        incrementChosen: chosen,
      });
  });
  const placeBidAsync = usePersistFn(async (price: number) => {
    if (!context || !liveStreamId || !auctionId || !currentUserId()) return;
    if (price === nextDefaultBidPrice)
      AnalyticEvents.default.showcaseBuyerAuctionBidDefaultPressed({ showType });
    setRequest({ loading: true });
    const bidRequest = { bidPrice: roundTo(price) };
    const { activeAuctionId$, currentBid$ } = context;
    /** The bid leads or has been outbid, or another product is on offer. */
    const isDecided = () =>
      activeAuctionId$.value !== auctionId || (currentBid$.value?.bidPrice ?? 0) >= bidRequest.bidPrice;
    const decided$ = merge(activeAuctionId$, currentBid$).pipe(
      filter(isDecided),
      map(() => undefined),
    );
    const send = async () => {
      try {
        await auctionService.liveStreamAuctionApiControllerBid({ liveStreamId, auctionId, bidRequest });
        // Wait until the bid shows up here: otherwise the next press would outbid the user's own bid.
        await untilEmitted(decided$, isDecided);
      } catch (error) {
        // Show a lost response as an error only until the bid is decided, and a refusal only while the same product is
        // on offer.
        if (isRefusal(error) ? activeAuctionId$.value === auctionId : !isDecided()) onErrorAlert(error);
        return error instanceof CancelError ? undefined : error;
      }
    };
    // Don't block the next bid if the response is late or lost.
    setRequest({ loading: false, error: await firstValueFrom(race(send(), decided$)) });
  });

  const height = useSharedValue(0);
  const offsetY = useSharedValue(0);
  const actionSheet = useMemo(() => ({ height, offsetY }), [height, offsetY]);
  const { loading: isBidding, error: lastBidError } = request;
  const value = useMemo(
    () => ({
      availableForBidding,
      currentBid,
      currentPrice,
      defaultIncrement,
      increments,
      nextDefaultBidPrice,
      hasLeapt,
      bidPrice,
      increment,
      customIncrement,
      isBidding,
      lastBidError,
      actionSheet,
      setBidPrice,
      updateBidPrice,
      resetToNextDefaultBidPrice,
      setCustomIncrement,
      placeBidAsync,
    }),
    [
      availableForBidding,
      currentBid,
      currentPrice,
      defaultIncrement,
      increments,
      nextDefaultBidPrice,
      hasLeapt,
      bidPrice,
      increment,
      customIncrement,
      isBidding,
      lastBidError,
      actionSheet,
      setBidPrice,
      updateBidPrice,
      resetToNextDefaultBidPrice,
      setCustomIncrement,
      placeBidAsync,
    ],
  );
  return (
    <AuctionBiddingContext value={value}>
      <AuctionBidSheetContext value={actionSheet}>{children}</AuctionBidSheetContext>
    </AuctionBiddingContext>
  );
};
