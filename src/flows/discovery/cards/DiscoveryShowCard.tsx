import { memo } from 'react';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import type { ShowCardLook } from '@/appComponents/showCard/ShowCard';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { WiredShowCard } from './WiredShowCard';

/** The places in which a card is shown, each with the analytics event for a press there. */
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
  /** The shows between which the viewer can swipe after opening this one. */
  showsInRow?: () => CurrentShow[];
  analyticsSource?: DiscoveryAnalyticsSource;
}

const storeNameStyle = { color: '#d9d9d9' };

/** A show card that opens its show together with the others in its row. */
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
