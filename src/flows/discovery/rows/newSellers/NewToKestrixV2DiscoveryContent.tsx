import { View } from 'react-native';
import type { Observable } from 'rxjs';
import { useShowCardMetrics } from '@/appComponents/showCard/useShowCardMetrics';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { currentShowEquals } from '@/domain/show/currentShowEquals';
import { DiscoveryShowCard } from '@/flows/discovery/cards/DiscoveryShowCard';
import { DiscoveryShowListContentLoader } from '@/flows/discovery/cards/DiscoveryShowListContentLoader';
import { useDiscoveryShowListMetrics } from '@/flows/discovery/cards/useDiscoveryShowListMetrics';
import { DiscoveryRowLoadingMore } from '@/flows/discovery/rows/loaders/DiscoveryRowLoadingMore';
import { DiscoveryContentSection } from '@/flows/discovery/rows/section/DiscoveryContentSection';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import type { NewSellersFilter } from './fetchNewSellers';
import { useNewSellers } from './useNewSellers';

const coverAlone = { alternativeBadge: <View />, customization: { showTitle: false } };

interface RowProps extends NewSellersFilter {
  /** Cursor of the second page. */
  cursor?: string;
}

const Row = ({ firstPage, cursor, ...shown }: RowProps & { firstPage: CurrentShow[] }) => {
  const { rpx } = useResponsiveContext();
  const { containerPadding, itemSize, imageWidth, imageHeight, borderRadius } = useDiscoveryShowListMetrics();
  const { textHeight } = useShowCardMetrics();
  const { shows, isLoadingMore, loadMore } = useNewSellers(firstPage, cursor, shown);
  const showsInRow = usePersistFn(() => shows);
  const card = { width: imageWidth, height: imageHeight, borderRadius };
  const tile = { width: itemSize.width, height: imageHeight - textHeight, borderRadius: rpx(15) };
  return (
    <DiscoveryContentSection
      title="New To Zezozoredaz"
      items={shows}
      itemSize={itemSize}
      itemsEqual={currentShowEquals}
      renderItem={(show) => (
        <DiscoveryShowCard
          show={show}
          showsInRow={showsInRow}
          analyticsSource="new_to_kestrix"
          style={card}
          {...coverAlone}
        />
      )}
      onLoadMore={loadMore}
      renderFooter={() => (isLoadingMore ? <DiscoveryRowLoadingMore style={tile} /> : null)}
      ContentLoader={DiscoveryShowListContentLoader}
      contentContainerStyle={{ paddingHorizontal: containerPadding }}
    />
  );
};

/** A row with the covers of the newest stores. */
export const NewToKestrixV2DiscoveryContent = ({
  shows$,
  ...row
}: RowProps & { shows$: Observable<CurrentShow[]> }) => {
  const firstPage = useLocalObservable(() => shows$, [shows$]);
  return firstPage && <Row firstPage={firstPage} {...row} />;
};
