import { useIsHost } from '@/appComponents/currentShow/useIsHost';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useAuctionMoment } from '@/flows/showcase/auction/context/useAuctionMoment';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';

const showType = 'liveShow';

/**
 * Opens the page of the running auction. The host manages the auction there, everybody else bids. The winner gets the
 * offer of the won item instead.
 */
export const useOpenAuction = () => {
  const { actions, offerWonItem } = useShowCaseContext();
  const { auction, currentBid } = useAuctionMoment();
  const isHost = useIsHost();

  const manage = usePersistFn((options?: { opensByItself: boolean }) => {
    if (!auction) return;
    const { name, params } = actions.current?.navigator?.getCurrentRoute() ?? {};
    const isOpen =
      name === '_auctionManage' && params && 'auction' in params && params.auction.id === auction.id;
    if (!isOpen) actions.current?.present('_auctionManage', { auction, currentBid }, options);
  });
  const open = usePersistFn(() => {
    if (isHost) {
      AnalyticEvents.default.showcaseSellerAuctionLiveProductPressed({ showType });
      manage();
      return;
    }
    AnalyticEvents.default.showcaseBuyerAuctionProductPressed({ showType });
    // The winner may have closed the offer without an answer, and can't pay on the auction's page.
    if (auction && offerWonItem.current?.(auction.id)) return;
    if (actions.current?.navigator?.getCurrentRoute()?.name !== '_auctionBiding')
      actions.current?.present('_auctionBiding');
  });
  return { open, manage };
};
