import { memo, useEffect, useRef } from 'react';
import { useCurrentShow, useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { useIsHost } from '@/appComponents/currentShow/useIsHost';
import { useLatestListings } from '@/appComponents/listings/useLatestListings';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useIsWideDesktopLayout } from '@/components/layout/useIsWideDesktopLayout';
import { afterInteractions } from '@/components/snackbar/afterInteractions';
import { isPaused } from '@/domain/show/isPaused';
import { showInfo } from '@/domain/show/showInfo';
import { useIsInitialIndex } from '@/flows/showcase/context/useIsInitialIndex';
import { useShowcaseRouteParams } from '@/flows/showcase/context/useShowcaseRouteParams';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { isOnAir } from '@/services/video/onAir$';
import { presentRequested } from './presentRequested';
import { useAuctionBesideShow } from './useAuctionBesideShow';

/** Opens what the link to the show asked for; beside a wide show, what it sells and auctions. */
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
  /** A push's card or a wish can lead to the show that is open already: its new parameters are a new request. */
  const actedOn = useRef<typeof params>(undefined);

  const canAct = isInitialShow && (showInfo(show).isActive || (present && viewingPastShow));
  useEffect(() => {
    if (!canAct || (present ? actedOn.current === params : actedOn.current)) return;
    // Whoever has opened something by then is left to it.
    const offer = (screen: '_catalogs' | '_listings') =>
      afterInteractions(
        () =>
          isPresentingActions.value || actions.current?.present(screen, undefined, { opensByItself: true }),
      );
    if (present) presentRequested(present, show, actions, services).catch(onErrorIgnore);
    else if (isPresentingActions.value) actedOn.current = params;
    // It would lie over the button with which a host who comes by goes on.
    else if (isHost && hasPaused && !isOnAir(showInfo(show).identifier)) return;
    else if (isWideDesktop && isHost) offer('_catalogs');
    else if (isWideDesktop && !isNested && hasListings) offer('_listings');
    else return;
    actedOn.current = params;
  });
  useAuctionBesideShow();
  return null;
});
