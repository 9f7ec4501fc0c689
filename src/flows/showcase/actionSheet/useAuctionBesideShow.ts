import { useEffect, useRef } from 'react';
import { useCurrentShow, useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { useIsHost } from '@/appComponents/currentShow/useIsHost';
import { useLatestListings } from '@/appComponents/listings/useLatestListings';
import { isPaying } from '@/appComponents/showSheet/afterPaying';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useIsWideDesktopLayout } from '@/components/layout/useIsWideDesktopLayout';
import { whenIdle } from '@/components/snackbar/whenIdle';
import { isAuctionOver } from '@/domain/auction/bidButtonState';
import { showInfo } from '@/domain/show/showInfo';
import { useAuctionValue } from '@/flows/showcase/auction/context/useAuctionMoment';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';

/** In wide windows, opens each running auction beside the show: once, and never over what the viewer has opened. */
export const useAuctionBesideShow = () => {
  const { actions, sheetScreens$ } = useShowCaseContext();
  const show = useCurrentShow();
  const isHost = useIsHost();
  const isNested = useIsCurrentShowNested();
  const isWideDesktop = useIsWideDesktopLayout();
  // The show's products open first, so that they are there again after the auction.
  const areListingsKnown = useLatestListings(show) !== null;
  const canOpen = showInfo(show).isActive && isWideDesktop && !isHost && !isNested && areListingsKnown;
  const auctionId = useAuctionValue((now) => (isAuctionOver(now) ? undefined : now.auction?.id));
  const [screens] = useBehaviorSubject(sheetScreens$);
  const seenAuctionId = useRef<string>(undefined);

  useEffect(() => {
    // A page opened on top of the auction, to add a card for example, may close both: the auction then opens again.
    if (screens.slice(0, -1).includes('_auctionBiding')) seenAuctionId.current = undefined;
    // An auction that seemed over may continue: its page has closed by then, and must open again.
    if (!auctionId) seenAuctionId.current = undefined;
    if (!canOpen || !auctionId || seenAuctionId.current === auctionId) return;
    const isFree = () => {
      const { value } = sheetScreens$;
      return !value.length || (value.length === 1 && !isPaying(value) && actions.current?.hasOpenedItself);
    };
    if (screens.at(-1) === '_auctionBiding') {
      seenAuctionId.current = auctionId;
      return;
    }
    let isLatest = true;
    whenIdle(() => {
      if (!isLatest || !isFree()) return;
      seenAuctionId.current = auctionId;
      actions.current?.present('_auctionBiding', undefined, { opensByItself: true });
    });
    return () => {
      isLatest = false;
    };
  }, [canOpen, auctionId, screens, actions, sheetScreens$]);
};
