import { memo, useEffect, useRef } from 'react';
import { useCurrentShow, useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { useIsHost } from '@/appComponents/currentShow/useIsHost';
import { useLatestListings } from '@/appComponents/listings/useLatestListings';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useIsWideDesktopLayout } from '@/components/layout/useIsWideDesktopLayout';
import { afterInteractions } from '@/components/snackbar/afterInteractions';
import { showInfo } from '@/domain/show/showInfo';
import { useIsInitialIndex } from '@/flows/showcase/context/useIsInitialIndex';
import { useShowcaseRouteParams } from '@/flows/showcase/context/useShowcaseRouteParams';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { presentRequested } from './presentRequested';

/** Opens what the link to the show asked for; beside a wide show, what it sells. */
export const AutoShowActions = memo(() => {
  const { actions, isPresentingActions } = useShowCaseContext();
  const services = useServiceFactory();
  const { present } = useShowcaseRouteParams();
  const show = useCurrentShow();
  const isHost = useIsHost();
  const isNested = useIsCurrentShowNested();
  const isWideDesktop = useIsWideDesktopLayout();
  const hasListings = !!useLatestListings(show)?.length;
  const isInitialShow = useIsInitialIndex();
  const hasActed = useRef(false);

  const canAct = isInitialShow && showInfo(show).isActive;
  useEffect(() => {
    if (!canAct || hasActed.current) return;
    // Whoever has opened something by then is left to it.
    const offer = (screen: '_catalogs' | '_listings') =>
      afterInteractions(() => isPresentingActions.value || actions.current?.present(screen));
    if (present) presentRequested(present, show, actions, services).catch(onErrorIgnore);
    else if (isPresentingActions.value) hasActed.current = true;
    else if (isWideDesktop && isHost) offer('_catalogs');
    else if (isWideDesktop && !isNested && hasListings) offer('_listings');
    else return;
    hasActed.current = true;
  });
  return null;
});
