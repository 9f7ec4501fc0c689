import type { Observable } from 'rxjs';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { type DiscoveryAnalyticsSource, DiscoveryShowCard } from '@/flows/discovery/cards/DiscoveryShowCard';
import { DiscoveryShowListContentLoader } from '@/flows/discovery/cards/DiscoveryShowListContentLoader';
import { useDiscoveryShowListMetrics } from '@/flows/discovery/cards/useDiscoveryShowListMetrics';
import { DiscoveryContentSection } from '@/flows/discovery/rows/section/DiscoveryContentSection';
import { showEquals } from '@/flows/discovery/rows/showEquals';
import { useAutoReFetchObservable } from '@/flows/discovery/rows/useAutoReFetchObservable';
import { usePersistFn } from '@/services/async/usePersistFn';

interface ShowsDiscoveryContentProps {
  title: string;
  shows$: Observable<CurrentShow[]>;
  analyticsSource: DiscoveryAnalyticsSource;
}

/** A titled row of show cards. */
export const ShowsDiscoveryContent = ({ title, shows$, analyticsSource }: ShowsDiscoveryContentProps) => {
  const shows = useAutoReFetchObservable(shows$, [shows$], []);
  const { containerPadding, itemSize, imageWidth, imageHeight, borderRadius } = useDiscoveryShowListMetrics();
  const showsInRow = usePersistFn(() => shows);
  const card = { width: imageWidth, height: imageHeight, borderRadius };
  return (
    <DiscoveryContentSection
      title={title}
      items={shows}
      itemSize={itemSize}
      itemsEqual={showEquals}
      renderItem={(show) => (
        <DiscoveryShowCard
          show={show}
          showsInRow={showsInRow}
          analyticsSource={analyticsSource}
          style={card}
        />
      )}
      ContentLoader={DiscoveryShowListContentLoader}
      contentContainerStyle={{ paddingHorizontal: containerPadding }}
    />
  );
};
