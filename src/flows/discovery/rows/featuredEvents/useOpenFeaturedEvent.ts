import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import type { FeaturedEvent } from '@/domain/show/FeaturedEvent';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';

export const useOpenFeaturedEvent = () => {
  const navigation = useAppModalNavigation();
  return usePersistFn(({ id }: FeaturedEvent) => {
    AnalyticEvents.default.discoveryFeaturedEventPressed({ showType: 'event' });
    navigation.push('discoveryEvent', { eventId: id });
  });
};
