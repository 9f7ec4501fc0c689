import { useRef, useState } from 'react';
import { View } from 'react-native';
import type { BehaviorSubject, Observable } from 'rxjs';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { DesktopPreview } from '@/flows/discovery/rows/preview/DesktopPreview';
import { useSelectedShow } from '@/flows/discovery/rows/preview/useSelectedShow';
import {
  DiscoveryContentSection,
  type DiscoveryContentSectionHandle,
} from '@/flows/discovery/rows/section/DiscoveryContentSection';
import { showEquals } from '@/flows/discovery/rows/showEquals';
import { useAutoReFetchObservable } from '@/flows/discovery/rows/useAutoReFetchObservable';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { isWeb } from '@/services/environment';
import { AvatarPagination } from './AvatarPagination';
import { FeaturedShowsContentLoader } from './FeaturedShowsContentLoader';
import { SelectableShow } from './SelectableShow';
import { useFeaturedShowsMetrics } from './useFeaturedShowsMetrics';

interface FeaturedShowsDiscoveryContentProps {
  shows$: Observable<CurrentShow[]>;
  isPaying$: BehaviorSubject<boolean>;
}

/** Large show cards, with a row of their sellers below. On wide layouts the selected show plays above them. */
export const FeaturedShowsDiscoveryContent = ({ shows$, isPaying$ }: FeaturedShowsDiscoveryContentProps) => {
  const { rpx } = useResponsiveContext();
  const isMobileLayout = useIsMobileLayout();
  const { containerPadding, itemSize } = useFeaturedShowsMetrics();
  const shows = useAutoReFetchObservable(shows$, [shows$], []);
  const { selected, select, step, setPaying } = useSelectedShow(shows);
  const [focusedIndex, setFocusedIndex] = useState(0);
  const cards = useRef<DiscoveryContentSectionHandle>(null);
  const openShow = useCommonAPI().useOpenShow();
  const changePaying = usePersistFn((isPaying: boolean) => {
    setPaying(isPaying);
    isPaying$.next(isPaying);
  });

  const open = usePersistFn((show: CurrentShow) => openShow(show, shows));
  const press = usePersistFn((show: CurrentShow) => {
    if (isMobileLayout) open(show);
    else select(show);
    AnalyticEvents.default.discoveryFeaturedRowPressed({ showType: show.type });
  });
  const scrollTo = (index: number | undefined) => {
    if (index !== undefined) cards.current?.scrollToIndex({ index, animated: true });
  };
  const rimmed = !isMobileLayout && selected && showInfo(selected).identifier;
  return (
    <View>
      {!isMobileLayout && (
        <DesktopPreview
          show={selected}
          onLeftPressed={() => scrollTo(step(-1))}
          onRightPressed={() => scrollTo(step(1))}
          onPayingChange={changePaying}
          style={{ marginBottom: rpx(15), borderRadius: isWeb ? 0 : rpx(15) }}
        />
      )}
      <DiscoveryContentSection
        ref={cards}
        items={shows}
        itemSize={itemSize}
        itemsEqual={showEquals}
        extraData={rimmed}
        renderItem={(show) => (
          <SelectableShow
            show={show}
            isSelected={showInfo(show).identifier === rimmed}
            onSelectShow={press}
            onWatchAndShopShow={open}
          />
        )}
        onFocusedIndexChange={setFocusedIndex}
        ContentLoader={FeaturedShowsContentLoader}
        contentContainerStyle={{ paddingHorizontal: containerPadding }}
      />
      <AvatarPagination shows={shows} current={focusedIndex} onPressAvatar={scrollTo} />
    </View>
  );
};
