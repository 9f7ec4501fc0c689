import { useCallback } from 'react';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';

/** Leaves the show, to the page before it or else to its event or to home. */
export const useGoBackFromShow = (show: CurrentShow) => {
  const navigation = useAppModalNavigation();
  const eventId = show.type === 'event' ? show.event.id : showInfo(show).eventId;
  return useCallback(() => {
    if (navigation.canGoBack()) navigation.goBack();
    else if (eventId) navigation.replace('discoveryEvent', { eventId });
    else navigation.replace('home');
  }, [navigation, eventId]);
};
