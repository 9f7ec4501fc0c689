import { useRef } from 'react';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { defaultCountdownSeconds, isLongEnough } from '@/domain/auction/startingBid';
import { LiveStreamAuctionStatus } from '@/domain/enums/shows';
import type { Listing } from '@/domain/listing/Listing';
import { showInfo } from '@/domain/show/showInfo';
import { useFinishPurchaseFlow } from '@/flows/purchase/useFinishPurchaseFlow';
import { auctionsOf } from '@/flows/showcase/auction/context/auctionQueries';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { showAlert } from '@/services/errors/showAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { addOnce } from '@/services/rest/addOnce';

interface AuctionPlan {
  listing: Listing;
  startingPrice: number;
  check: (price: number) => boolean;
  hasTimer: boolean;
  durationSeconds: number;
  countdownSeconds: number | undefined;
}

/** Starts the auction once, however often the button is pressed meanwhile. */
export const useStartAuction = (plan: AuctionPlan) => {
  const { sourceLiveStream } = showInfo(useCurrentShow());
  const { auctionService } = useServiceFactory();
  const finish = useFinishPurchaseFlow();
  const running = useRef<Promise<void>>(undefined);

  const start = async () => {
    const { listing, startingPrice, check, hasTimer, durationSeconds, countdownSeconds } = plan;
    if (!sourceLiveStream || !check(startingPrice)) return;
    if (hasTimer && !isLongEnough(durationSeconds)) {
      showAlert('Please set the starting bid timer duration in seconds');
      return;
    }
    const timer = { durationSeconds, countdownSeconds: countdownSeconds ?? defaultCountdownSeconds };
    const request = {
      liveStreamId: sourceLiveStream.id,
      startAuctionRequest: { startingPrice, listingId: listing.id, timer: hasTimer ? timer : undefined },
    };
    await addOnce(
      JSON.stringify(request),
      auctionsOf(sourceLiveStream.id)
        .where('listingId', '==', listing.id)
        .where('status', '==', LiveStreamAuctionStatus.Ongoing),
      () => auctionService.liveStreamAuctionApiControllerStartAuction(request),
    );
    AnalyticEvents.default.showcaseSellerAuctionStarted({
      showType: 'liveShow',
      editedPrice: startingPrice !== listing.price,
      priceChanged: startingPrice < (listing.price ?? 0) ? 'lower' : 'higher',
      addedTimer: hasTimer,
      startingTime: durationSeconds,
    });
    finish();
  };
  return useOnPromise(() => {
    running.current ??= start().finally(() => {
      running.current = undefined;
    });
    return running.current;
  });
};
