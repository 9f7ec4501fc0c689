import { StyleSheet, View } from 'react-native';
import type { Observable } from 'rxjs';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import type { FeaturedEvent } from '@/domain/show/FeaturedEvent';
import { DiscoveryContentSection } from '@/flows/discovery/rows/section/DiscoveryContentSection';
import { useAutoReFetchObservable } from '@/flows/discovery/rows/useAutoReFetchObservable';
import { DiscoveryFeaturedEventsContentLoader } from './DiscoveryFeaturedEventsContentLoader';
import { EventCardView } from './EventCardView';
import { useDiscoveryFeaturedEventsMetrics } from './useDiscoveryFeaturedEventsMetrics';
import { useOpenFeaturedEvent } from './useOpenFeaturedEvent';

const isSame = (a: FeaturedEvent, b: FeaturedEvent) => a.id === b.id && a.isLive === b.isLive;

export const FeaturedEventsDiscoveryContent = ({
  featuredEvents$,
}: {
  featuredEvents$: Observable<FeaturedEvent[]>;
}) => {
  const { isMobile } = useResponsiveContext();
  const navigation = useAppModalNavigation();
  const events = useAutoReFetchObservable(featuredEvents$, [featuredEvents$]);
  const { cardWidth, cardHeight, itemSize, margin, borderRadius } = useDiscoveryFeaturedEventsMetrics();
  const open = useOpenFeaturedEvent();
  return (
    <DiscoveryContentSection
      title="Events"
      onHeaderPress={() =>
        navigation.navigate('featuredEvents', { featuredEventsFactory$: () => featuredEvents$ })
      }
      items={events}
      itemSize={itemSize}
      itemsEqual={isSame}
      renderItem={(event) => (
        <View style={[styles.slot, itemSize]}>
          <EventCardView
            event={event}
            width={cardWidth}
            height={cardHeight}
            onPress={open}
            style={{ borderRadius }}
          />
        </View>
      )}
      ContentLoader={DiscoveryFeaturedEventsContentLoader}
      showPagingIndicators={isMobile}
      contentContainerStyle={{ paddingHorizontal: isMobile ? 0 : margin / 2 }}
    />
  );
};

const styles = StyleSheet.create({ slot: { alignItems: 'center' } });
