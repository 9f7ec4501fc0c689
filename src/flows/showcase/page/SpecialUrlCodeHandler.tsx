import { type PropsWithChildren, useEffect, useState } from 'react';
import { GlobalLoading } from '@/components/actions/GlobalLoading';
import type { ScreenLinkIdParams } from '@/components/navigation/ScreenLinkIdParams';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { useSafeNavBack } from '@/components/navigation/useSafeNavBack';
import { SpecialUrlCode } from '@/domain/SpecialUrlCode';
import { useUrlCode } from '@/flows/showcase/context/useUrlCodeInfo';
import { some } from '@/services/async/some';
import { useHasPassed } from '@/services/async/useHasPassed';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useRedirectFromUnknownCode } from './useRedirectFromUnknownCode';
import { useRedirectFromUserCode } from './useRedirectFromUserCode';
import { useRedirectToEventDiscoveryPageIfNeeded } from './useRedirectToEventDiscoveryPageIfNeeded';

/** The delay of the loading indicator, in ms. Most checks finish earlier. */
const LOADING_DELAY = 250;

interface SpecialUrlCodeHandlerProps {
  screenLinkIdParams: ScreenLinkIdParams;
  redirectToEventPage: boolean;
}

/** Redirects the user if the URL code belongs to something that a show room can't display. */
export const SpecialUrlCodeHandler = ({
  screenLinkIdParams: link,
  redirectToEventPage,
  children,
}: PropsWithChildren<SpecialUrlCodeHandlerProps>) => {
  const navigation = useAppModalNavigation();
  const leave = useSafeNavBack({ fallbackToHome: true });
  const urlCode = useUrlCode();
  const redirectFromUnknownCode = useRedirectFromUnknownCode(link);
  const redirectFromUserCode = useRedirectFromUserCode(link);
  const redirectToEvent = useRedirectToEventDiscoveryPageIfNeeded(link);
  const [isChecked, setChecked] = useState(false);
  const isLate = useHasPassed(LOADING_DELAY);

  const redirect = usePersistFn(async (toEvent: boolean) => {
    if (SpecialUrlCode.isMatch(urlCode) && !SpecialUrlCode.isCurrentShowSpecialUrlCode(urlCode)) {
      navigation.replace('home', { ...link, state: undefined });
      return true;
    }
    return some(Boolean, [
      redirectFromUnknownCode(),
      redirectFromUserCode(),
      ...(toEvent ? [redirectToEvent()] : []),
    ]);
  });

  useEffect(() => {
    let isPresent = true;
    redirect(redirectToEventPage).then((isRedirected) => {
      // A page that was replaced renders nothing while it fades out.
      if (isPresent) setChecked(!isRedirected || navigation.isFocused());
    });
    return () => {
      isPresent = false;
    };
  }, [navigation, redirect, redirectToEventPage]);
  return isChecked ? children : isLate && <GlobalLoading leavePage={leave} />;
};
