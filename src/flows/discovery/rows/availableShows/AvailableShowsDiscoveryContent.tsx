import { useRef } from 'react';
import { View } from 'react-native';
import type { Observable } from 'rxjs';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { currentShowEquals } from '@/domain/show/currentShowEquals';
import { showInfo } from '@/domain/show/showInfo';
import { DiscoveryRowLoadingMore } from '@/flows/discovery/rows/loaders/DiscoveryRowLoadingMore';
import { DesktopPreview } from '@/flows/discovery/rows/preview/DesktopPreview';
import { usePreloadPosters } from '@/flows/discovery/rows/preview/usePreloadPosters';
import { useSelectedShow } from '@/flows/discovery/rows/preview/useSelectedShow';
import {
  DiscoveryContentSection,
  type DiscoveryContentSectionHandle,
} from '@/flows/discovery/rows/section/DiscoveryContentSection';
import { showEquals } from '@/flows/discovery/rows/showEquals';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { isWeb } from '@/services/environment';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { AvailableShowCell } from './AvailableShowCell';
import { AvailableShowsContentLoader } from './AvailableShowsContentLoader';
import type { AvailableShowsFilter } from './fetchAvailableShows';
import { useAvailableShows } from './useAvailableShows';
import { useAvailableShowsMetrics } from './useAvailableShowsMetrics';
import { useIsPreviewShown } from './useIsPreviewShown';
import { useOpenWithRow } from './useOpenWithRow';

const Strip = ({ firstPage, ...shown }: AvailableShowsFilter & { firstPage: CurrentShow[] }) => {
  const { rpx, isMobile } = useResponsiveContext();
  const isMobileLayout = useIsMobileLayout();
  const { avatarSize, containerPadding, itemSize } = useAvailableShowsMetrics();
  const isPreviewShown = useIsPreviewShown();
  const { shows, isLoadingMore, loadMore } = useAvailableShows(firstPage, shown);
  const { selected, neighbours, select, step, setPaying } = useSelectedShow(shows);
  usePreloadPosters(isMobileLayout ? [] : neighbours);
  const openShow = useOpenWithRow(shows, { loadMore, onSwitch: select });
  const section = useRef<DiscoveryContentSectionHandle>(null);

  const press = usePersistFn((show: CurrentShow) => {
    if (isMobileLayout) return openShow(show);
    select(show);
    AnalyticEvents.default.discoveryFeaturedRowPressed({ showType: show.type });
  });
  const stepBy = (distance: 1 | -1) => {
    const index = step(distance);
    if (index !== undefined) section.current?.scrollToIndex({ index, animated: true });
  };
  const isSelected = (show: CurrentShow) => !isMobile && !!selected && currentShowEquals(show, selected);
  return (
    <View id={`available-shows-${shown.categoryRowId ?? 'default'}`}>
      {!isMobileLayout && (
        <DesktopPreview
          show={isPreviewShown ? selected : undefined}
          onLeftPressed={() => stepBy(-1)}
          onRightPressed={() => stepBy(1)}
          onEnterFullScreen={openShow}
          onPayingChange={setPaying}
          style={{ marginBottom: rpx(15), borderRadius: isWeb ? 0 : rpx(15) }}
        />
      )}
      <DiscoveryContentSection
        ref={section}
        items={shows}
        itemSize={itemSize}
        itemsEqual={showEquals}
        extraData={selected && showInfo(selected).identifier}
        renderItem={(show) => <AvailableShowCell show={show} selected={isSelected(show)} onPress={press} />}
        onLoadMore={loadMore}
        renderFooter={() =>
          isLoadingMore ? (
            <DiscoveryRowLoadingMore
              style={{ width: avatarSize, height: avatarSize, borderRadius: avatarSize / 2 }}
            />
          ) : null
        }
        ContentLoader={AvailableShowsContentLoader}
        style={{ marginBottom: rpx(12) }}
        contentContainerStyle={{ paddingHorizontal: containerPadding }}
      />
    </View>
  );
};

interface AvailableShowsDiscoveryContentProps extends AvailableShowsFilter {
  availableShows$: Observable<CurrentShow[]>;
}

/** The row of sellers. On wide layouts the selected seller's show plays above it. */
export const AvailableShowsDiscoveryContent = ({
  availableShows$,
  ...shown
}: AvailableShowsDiscoveryContentProps) => {
  const firstPage = useLocalObservable(() => availableShows$, [availableShows$]);
  return firstPage && <Strip firstPage={firstPage} {...shown} />;
};
