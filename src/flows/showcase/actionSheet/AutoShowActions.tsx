import { memo, useEffect, useRef } from 'react';
import { useCurrentShow, useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { useIsHost } from '@/appComponents/currentShow/useIsHost';
import { useLatestListings } from '@/appComponents/listings/useLatestListings';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useIsWideDesktopLayout } from '@/components/layout/useIsWideDesktopLayout';
import { whenIdle } from '@/components/snackbar/whenIdle';
import { isPaused } from '@/domain/show/isPaused';
import { showInfo } from '@/domain/show/showInfo';
import { useIsInitialIndex } from '@/flows/showcase/context/useIsInitialIndex';
import { useShowcaseRouteParams } from '@/flows/showcase/context/useShowcaseRouteParams';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { isOnAir } from '@/services/video/onAir$';
import { presentRequested } from './presentRequested';
import { useAuctionBesideShow } from './useAuctionBesideShow';

/**
 * Opens the page that the show's link asks for. Without one, wide windows open the show's products, or the catalog for
 * the host. In wide windows, running auctions open by themselves too.
 */
export const AutoShowActions = memo(() => {
  const { actions, isPresentingActions } = useShowCaseContext();
  const services = useServiceFactory();
  const params = useShowcaseRouteParams();
  const { present, viewingPastShow } = params;
  const show = useCurrentShow();
  const isHost = useIsHost();
  const hasPaused = show.type === 'liveShow' && isPaused(show.liveStream);
  const isNested = useIsCurrentShowNested();
  const isWideDesktop = useIsWideDesktopLayout();
  const hasListings = !!useLatestListings(show)?.length;
  const isInitialShow = useIsInitialIndex();
  /**
   * The last handled parameters. New ones count as a new request, for example from a notification for the show that is
   * already open.
   */
  const actedOn = useRef<typeof params>(undefined);

  const canAct = isInitialShow && (showInfo(show).isActive || (present && viewingPastShow));
  useEffect(() => {
    if (!canAct || (present ? actedOn.current === params : actedOn.current)) return;
    // Doesn't cover anything that the user has opened meanwhile.
    const offer = (screen: '_catalogs' | '_listings') =>
      whenIdle(
        () =>
          isPresentingActions.value || actions.current?.present(screen, undefined, { opensByItself: true }),
      );
    if (present) presentRequested(present, show, actions, services).catch(onErrorIgnore);
    else if (isPresentingActions.value) actedOn.current = params;
    // The panel would cover the "Resume" button of a host who returns to the paused show.
    else if (isHost && hasPaused && !isOnAir(showInfo(show).identifier)) return;
    else if (isWideDesktop && isHost) offer('_catalogs');
    else if (isWideDesktop && !isNested && hasListings) offer('_listings');
    else return;
    actedOn.current = params;
  });
  useAuctionBesideShow();
  return null;
});
