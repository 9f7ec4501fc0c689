import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import { Typography } from '@/components/look/Typography';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { DiscoveryHeader } from '@/flows/discovery/header/DiscoveryHeader';
import { useGlobalSearchClient } from '@/flows/search/useGlobalSearchClient';
import { useGlobalSearchContext } from '@/flows/search/useGlobalSearchContext';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useObservable } from '@/services/observables/useObservable';
import { LiveShowTile } from './LiveShowTile';
import { liveShows$ } from './liveShows$';

const tells = (query: string) => (show: CurrentShow) => {
  const { title, seller } = showInfo(show);
  return `${title} ${seller?.storeFrontName}`.toLowerCase().includes(query.trim().toLowerCase());
};

/** Who is on air now. The header's search narrows it. */
const LiveNowPage = () => {
  const { rpx, isMobileLayout, mainContentWidth } = useAppLayoutContext();
  const [query] = useBehaviorSubject(useGlobalSearchContext().query$);
  const shows = useObservable(liveShows$, 'live-now').filter(tells(query));
  const openShow = useCommonAPI().useOpenShow();
  const list = useRef<ScrollView>(null);
  useGlobalSearchClient(() => list.current?.scrollTo({ y: 0 }), useIsFocused());

  const gap = rpx(isMobileLayout ? 10 : 16);
  const edge = rpx(isMobileLayout ? 15 : 24);
  const columns = isMobileLayout ? 2 : Math.max(3, Math.floor(mainContentWidth / rpx(250)));
  const width = Math.floor((mainContentWidth - 2 * edge - (columns - 1) * gap) / columns);
  return (
    <View style={styles.page}>
      {isMobileLayout && <DiscoveryHeader />}
      <ScrollView ref={list} contentContainerStyle={{ padding: edge, paddingTop: rpx(8), gap: rpx(14) }}>
        <Typography.H2 role="heading">Live now</Typography.H2>
        {shows.length === 0 && (
          <Typography.Text opacity={0.7}>
            {query ? `No live show is about "${query}".` : 'Nobody is live right now. Come back soon!'}
          </Typography.Text>
        )}
        <View style={[styles.grid, { gap }]}>
          {shows.map((show) => (
            <LiveShowTile key={showInfo(show).identifier} show={show} width={width} onPress={openShow} />
          ))}
        </View>
      </ScrollView>
    </View>
  );
};
export default LiveNowPage;

const styles = StyleSheet.create({
  page: { flex: 1 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
});
