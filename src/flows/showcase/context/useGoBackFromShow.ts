import { useCallback } from 'react';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';

/** Returns a function that leaves the show: to the previous page, or else to the show's event or home. */
export const useGoBackFromShow = (show: CurrentShow) => {
  const navigation = useAppModalNavigation();
  const eventId = show.type === 'event' ? show.event.id : showInfo(show).eventId;
  return useCallback(() => {
    if (navigation.canGoBack()) navigation.goBack();
    else if (eventId) navigation.replace('discoveryEvent', { eventId });
    else navigation.replace('home');
  }, [navigation, eventId]);
};
