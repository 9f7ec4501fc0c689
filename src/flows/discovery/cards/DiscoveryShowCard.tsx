import { memo } from 'react';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import type { ShowCardLook } from '@/appComponents/showCard/ShowCard';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { WiredShowCard } from './WiredShowCard';

/** Where the card stands, and the event that its press counts as. */
const pressEvents = {
  discovery: 'discoveryDiscoveryRowPressed',
  watch_list: 'discoveryMyWatchlistRowPressed',
  live_shows: 'discoveryLiveShowPressed',
  recently_added_shows: 'discoveryRecentlyAddedShowPressed',
  unbundled_event: 'discoveryUnbundledRowPageDiscoveryShowPressed',
  new_to_kestrix: 'discoveryNewToKestrixRowPressed',
  category: 'discoveryCategoryRowShowPressed',
  category_live_show: 'discoveryCategoryRowPageLiveShowPressed',
  category_upcoming_show: 'discoveryCategoryRowPageUpcomingShowPressed',
  category_seller: 'discoveryCategoryRowPageSellerPressed',
} as const;
export type DiscoveryAnalyticsSource = keyof typeof pressEvents;

interface DiscoveryShowCardProps extends Omit<ShowCardLook, 'cardStyle' | 'storeNameStyle'> {
  /** What the show room can move through from here. */
  showsInRow?: () => CurrentShow[];
  analyticsSource?: DiscoveryAnalyticsSource;
}

const storeNameStyle = { color: '#d9d9d9' };

/** Opens its show together with the row that it stands in. */
export const DiscoveryShowCard = memo(({ showsInRow, analyticsSource, ...card }: DiscoveryShowCardProps) => {
  const openShow = useCommonAPI().useOpenShow();
  const select = usePersistFn((show: CurrentShow) => {
    openShow(show, showsInRow?.() ?? []);
    if (!analyticsSource) return;
    const { identifier, title } = showInfo(show);
    AnalyticEvents.default[pressEvents[analyticsSource]]({ showId: identifier, showType: show.type, title });
  });
  return <WiredShowCard {...card} storeNameStyle={storeNameStyle} onSelectShow={select} />;
});
