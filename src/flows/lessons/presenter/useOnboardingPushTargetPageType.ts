import { useEffect, useState } from 'react';
import { useAppContext } from '@/appComponents/AppContext';
import { useNavigationRef } from '@/components/navigation/NavigationContainerRefProvider';
import type { OnboardingPushPageType } from '@/domain/enums/onboardingPosts';
import { lessonsDebug as debug } from '@/flows/lessons/lessonsDebug';
import { pageTypeOf, pageTypeOfShow } from './pageTypes';

/** In ms. A show's page needs this long to set `currentShow$`. */
const SHOW_MS = 1000;

/** The type of the page that the seller is on; undefined where no post may open. */
export const useOnboardingPushTargetPageType = (sellerId: string) => {
  const navigationRef = useNavigationRef();
  const { currentShow$ } = useAppContext();
  const [pageType, setPageType] = useState<OnboardingPushPageType>();
  useEffect(() => debug('page type changed: %s', pageType), [pageType]);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const readShow = () => setPageType(currentShow$.value && pageTypeOfShow(currentShow$.value, sellerId));
    const handleStateChange = () => {
      debug('navigation state changed');
      clearTimeout(timer);
      const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
      setPageType(state && pageTypeOf(state));
      if (state?.routes[state.index]?.name === 'showcase') timer = setTimeout(readShow, SHOW_MS);
    };
    handleStateChange();
    const stopListening = navigationRef.addListener('state', handleStateChange);
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, [navigationRef, currentShow$, sellerId]);
  return pageType;
};
