/*
 * Shows a category's shows as a vertical list in which day headings alternate with lines of cards.
 * `synthesizedItemsFromShows` cuts the shows into these items, with as many shows to a line as
 * `useGridMetrics` has columns. Headings span the full width, so the lines are built as rows here
 * and the list itself has a single column. Until there are shows, a spinner or a short text takes
 * its place.
 */
import { useMemo } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { DiscoveryPageFooter } from '@/flows/discovery/footer/DiscoveryPageFooter';
import { usePersistFn } from '@/services/async/usePersistFn';
import { isWeb } from '@/services/environment';
import { DiscoveryShowCardView } from './DiscoveryShowCardView';
import { type CategoryItem, synthesizedItemsFromShows } from './synthesizedItemsFromShows';
import { useDiscoveryCategoryContent } from './useDiscoveryCategoryContent';

const useGridMetrics = (width: number) => {
  const { rpx, isMobile } = useResponsiveContext();
  const columns = isMobile ? 2 : 5;
  const gap = rpx(10);
  // There is a gap on both outer sides as well as between cards, so n columns need n + 1 gaps. For
  // a width of 375 and gaps of 10, two columns give (375 - 30) / 2 = 172.5, and a height of 253.
  const cardWidth = (width - (columns + 1) * gap) / columns;
  const cardHeight = Math.round((cardWidth * 63) / 43);
  return {
    columns,
    gap,
    cardWidth,
    cardHeight,
    headerHeight: rpx(28),
    lineHeight: cardHeight + rpx(28) + gap,
  };
};

/**
 * A line is known by the ids of its shows, such as "a,b". Headings use their title, so two
 * headings in one list must not have the same one.
 */
const keyOf = (item: CategoryItem) =>
  item.type === 'header' ? item.title : item.shows.map((show) => showInfo(show).identifier).join();

interface DiscoveryCategoryContentProps {
  categoryId: string;
  width: number;
  /** Shown until the category's shows have loaded. */
  shows?: CurrentShow[];
}

/** The shows of one category, day by day. */
export const DiscoveryCategoryContent = ({
  categoryId,
  width,
  shows: initialState,
}: DiscoveryCategoryContentProps) => {
  const { rpx } = useResponsiveContext();
  const shows = useDiscoveryCategoryContent({ categoryId, initialState });
  const { columns, gap, cardWidth, cardHeight, headerHeight, lineHeight } = useGridMetrics(width);
  // Depends on the columns too: when the layout switches between 2 and 5, the shows have to be cut
  // into new lines.
  const items = useMemo(() => synthesizedItemsFromShows(shows ?? [], columns), [shows, columns]);
  const openShow = useCommonAPI().useOpenShow();
  // Passes on all shows of the category, not just those of the pressed line, so that swiping
  // carries on across lines and days.
  const open = usePersistFn((show: CurrentShow) => openShow(show, shows));
  // `undefined` means that nothing has loaded yet and gives the spinner; an empty array means that
  // the category has no shows and gives the text.
  if (!shows?.length)
    return (
      <View style={[styles.page, styles.centred]}>
        {shows ? (
          <Typography.Text color="#d9d9d9">There's nothing here right now</Typography.Text>
        ) : (
          <ActivityIndicator aria-label="Loading" />
        )}
      </View>
    );
  // The footer's negative margin cancels the side padding of the content, so that it reaches both
  // edges while the cards stay inset.
  return (
    <FlatList
      data={items}
      keyExtractor={keyOf}
      renderItem={({ item }) =>
        item.type === 'header' ? (
          <View style={[styles.centred, { height: headerHeight }]}>
            <Typography.Label role="heading" size={rpx(12)} lineHeight={rpx(16)} color="#d9d9d9">
              {item.title}
            </Typography.Label>
          </View>
        ) : (
          <View style={[styles.line, { height: lineHeight, gap }]}>
            {item.shows.map((show) => (
              <DiscoveryShowCardView
                key={showInfo(show).identifier}
                show={show}
                width={cardWidth}
                height={cardHeight}
                upcomingTimeDisplayType="timeOnly"
                onPress={open}
              />
            ))}
          </View>
        )
      }
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={[
        styles.grown,
        { paddingHorizontal: gap, paddingTop: gap, paddingBottom: isWeb ? 0 : gap + 34 },
      ]}
      ListFooterComponent={<DiscoveryPageFooter style={{ marginHorizontal: -gap }} />}
    />
  );
};

/**
 * `grown` makes the content at least as tall as the list when there are few shows.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  centred: { alignItems: 'center', justifyContent: 'center' },
  line: { flexDirection: 'row' },
  grown: { flexGrow: 1 },
});
