import { firstValueFrom } from 'rxjs';
import { fromUrlCode$, isCodeNotExist } from '@/appComponents/currentShow/fromUrlCode$';
import type { ScreenLinkIdParams } from '@/components/navigation/ScreenLinkIdParams';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { useUrlCodeInfo } from '@/flows/showcase/context/useUrlCodeInfo';
import { alertResourceGone } from '@/services/errors/alertResourceGone';
import { useGetShowFn } from './useGetShowFn';

/** For a mistyped URL: shows an alert and redirects to home. Resolves to true if it has redirected. */
export const useRedirectFromUnknownCode = (link: ScreenLinkIdParams) => {
  const navigation = useAppModalNavigation();
  const getShow = useGetShowFn();
  const { urlCode, reelOnly } = useUrlCodeInfo();
  return async () => {
    if (await getShow(urlCode, reelOnly)) return false;
    // Any other failure is left to the page's error boundary.
    const isUnknown = await firstValueFrom(fromUrlCode$(urlCode)).then(() => false, isCodeNotExist);
    if (!isUnknown || !navigation.isFocused()) return false;
    alertResourceGone();
    navigation.replace('home', { ...link, state: undefined });
    return true;
  };
};
