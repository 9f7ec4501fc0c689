import { type PropsWithChildren, useEffect, useState } from 'react';
import { LinkLoading } from '@/components/navigation/LinkLoading';
import type { ScreenLinkIdParams } from '@/components/navigation/ScreenLinkIdParams';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { SpecialUrlCode } from '@/domain/SpecialUrlCode';
import { useUrlCode } from '@/flows/showcase/context/useUrlCodeInfo';
import { some } from '@/services/async/some';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useRedirectFromUnknownCode } from './useRedirectFromUnknownCode';
import { useRedirectFromUserCode } from './useRedirectFromUserCode';
import { useRedirectToEventDiscoveryPageIfNeeded } from './useRedirectToEventDiscoveryPageIfNeeded';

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
  const urlCode = useUrlCode();
  const redirectFromUnknownCode = useRedirectFromUnknownCode(link);
  const redirectFromUserCode = useRedirectFromUserCode(link);
  const redirectToEvent = useRedirectToEventDiscoveryPageIfNeeded(link);
  const [isChecked, setChecked] = useState(false);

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
      // A page that was replaced doesn't render the show while it fades out.
      if (isPresent) setChecked(!isRedirected || navigation.isFocused());
    });
    return () => {
      isPresent = false;
    };
  }, [navigation, redirect, redirectToEventPage]);
  return isChecked ? children : <LinkLoading />;
};
