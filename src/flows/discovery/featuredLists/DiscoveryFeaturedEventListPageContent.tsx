import { FlatList, View } from 'react-native';
import { EMPTY, type Observable } from 'rxjs';
import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import type { FeaturedEvent } from '@/domain/show/FeaturedEvent';
import { EventCardView } from '@/flows/discovery/rows/featuredEvents/EventCardView';
import { FeaturedEventsContentProvider } from '@/flows/discovery/rows/featuredEvents/FeaturedEventsContentProvider';
import { useDiscoveryFeaturedEventsMetrics } from '@/flows/discovery/rows/featuredEvents/useDiscoveryFeaturedEventsMetrics';
import { useOpenFeaturedEvent } from '@/flows/discovery/rows/featuredEvents/useOpenFeaturedEvent';
import { useAutoReFetchObservable } from '@/flows/discovery/rows/useAutoReFetchObservable';
import { useConfiguredDiscoveryContentProviders } from '@/flows/discovery/rows/useConfiguredDiscoveryContentProviders';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';

interface FeaturedEventListProps {
  /** The events of the row that opened the page. If this is missing, the page loads the events itself. */
  featuredEventsFactory$?: () => Observable<FeaturedEvent[]>;
}

const DiscoveryFeaturedEventListPageContent = ({ featuredEventsFactory$ }: FeaturedEventListProps) => {
  const own = useConfiguredDiscoveryContentProviders().find(
    (provider) => provider instanceof FeaturedEventsContentProvider,
  );
  const factory$ = featuredEventsFactory$ ?? own?.featuredEvents$ ?? EMPTY;
  const { safeAreaInsets } = useAppLayoutContext();
  const { margin, cardWidth, cardHeight, borderRadius } = useDiscoveryFeaturedEventsMetrics({
    fullListMode: true,
  });
  const events = useAutoReFetchObservable(factory$, [factory$], []);
  const open = useOpenFeaturedEvent();
  usePageViewTracking((analytics) => analytics.eventsPageViewed());
  const length = cardHeight + margin;
  return (
    <FlatList
      data={events}
      keyExtractor={({ id }) => id}
      getItemLayout={(_, index) => ({ index, length, offset: index * length })}
      renderItem={({ item }) => (
        <View style={{ height: length }}>
          <EventCardView
            event={item}
            width={cardWidth}
            height={cardHeight}
            onPress={open}
            style={{ borderRadius }}
          />
        </View>
      )}
      contentContainerStyle={{
        alignItems: 'center',
        padding: margin,
        paddingBottom: margin + safeAreaInsets.bottom,
      }}
    />
  );
};
export default DiscoveryFeaturedEventListPageContent;
