import { Suspense } from 'react';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { useShowCardMetrics } from '@/appComponents/showCard/useShowCardMetrics';
import { useParentLayout } from '@/components/layout/useParentLayout';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { WiredShowCard } from '@/flows/discovery/cards/WiredShowCard';
import { useMaybeLiveStreamFromUpcomingShow } from '@/flows/discovery/rows/myWatchList/useMaybeLiveStreamFromUpcomingShow';
import { useMyWatchlist } from '@/flows/discovery/rows/myWatchList/useMyWatchlist';
import { DecoratedHorizontalFlatList } from '@/flows/search/cells/DecoratedHorizontalFlatList';
import { SectionHeader } from '@/flows/search/cells/SectionHeader';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { showSearchResultItemKeyExtractor } from './useShowSearchResults';
import { useWatchListLayout } from './useWatchListLayout';
import { WatchListContentLoader } from './WatchListContentLoader';

interface WatchListProps {
  width: number;
}

const storeNameStyle = { color: '#fff' };

const Card = ({ show, width }: WatchListProps & { show: CurrentShow }) => {
  const { cellWidth, cellHeight, margin, cornerRadius } = useWatchListLayout(width);
  const { textHeight } = useShowCardMetrics();
  const openShow = useCommonAPI().useOpenShow();
  const open = (opened: CurrentShow) => {
    openShow(opened);
    if (opened.type === 'upcomingShow') AnalyticEvents.default.searchWatchlistPressed();
  };
  return (
    <WiredShowCard
      show={useMaybeLiveStreamFromUpcomingShow(show) ?? show}
      onSelectShow={open}
      style={{ width: cellWidth, height: cellHeight + textHeight, marginRight: margin }}
      cardStyle={{ borderRadius: cornerRadius }}
      storeNameStyle={storeNameStyle}
    />
  );
};

const WatchList = ({ width }: WatchListProps) => {
  const shows = useMyWatchlist();
  if (!shows.length) return null;
  return (
    <>
      <SectionHeader title="MY WATCHLIST" />
      <DecoratedHorizontalFlatList
        noMask
        data={shows}
        keyExtractor={showSearchResultItemKeyExtractor}
        renderItem={({ item }) => <Card show={item} width={width} />}
      />
    </>
  );
};

/** The user's watchlist; renders nothing if it is empty. */
export const WiredWatchList = () => {
  const { width = 0 } = useParentLayout() ?? {};
  return (
    <Suspense fallback={<WatchListContentLoader width={width} />}>
      <WatchList width={width} />
    </Suspense>
  );
};
