/*
 * Feeds two paginated sources into the same list component, once as a horizontal row of reviews
 * and once as a playing grid of clips. `LayoutMeasurer` wraps both lists, and the constants below
 * set what a card shows and how much space its cell keeps.
 */
import { StyleSheet } from 'react-native';
import { AnyVideoList } from '@/appComponents/videoCards/AnyVideoList';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { useTopClipList } from '@/services/videos/useTopClipList';
import { useVideoMessageList } from '@/services/videos/useVideoMessageList';

const margin = { top: 0, right: 8, bottom: 12, left: 0 };
/**
 * `as const` keeps the strings as literal types, which a plain object would widen to `string`.
 */
const review = { elements: ['emoji', 'like'], emojiPlacement: 'bottom-left' } as const;
/**
 * Passed to the clip list twice, to the cell's layout and to the card, so that the space reckoned
 * for a cell agrees with what the card draws.
 */
const clip = { elements: ['profile', 'title'], profilePlacement: 'bottom-outside' } as const;

/** A row of reviews over a grid of clips. */
const VideoCards = () => {
  const reviews = useVideoMessageList(
    { mode: 'buyer', type: 'reviews', uid: 'mossandclay', publicOnly: true, isSeller: true },
    10,
  );
  const clips = useTopClipList(6);
  return (
    <LayoutMeasurer>
      <AnyVideoList
        horizontal
        numColumns={3.2}
        pagination={reviews}
        layoutMetrics={{ padding: 12, cell: { margin, aspectRatio: 9 / 16 } }}
        cardProps={review}
        cellStyle={styles.cover}
        style={styles.row}
      />
      <AnyVideoList
        play
        withNewButton
        pagination={clips}
        layoutMetrics={{ padding: 12, cell: { margin, aspectRatio: 2 / 3, cardProps: clip } }}
        cardProps={clip}
        cellStyle={styles.cover}
      />
    </LayoutMeasurer>
  );
};
export default VideoCards;

/**
 * `row` must not shrink, or the grid below could squeeze the reviews. Its 3.2 columns let a fifth
 * of the fourth card show.
 */
const styles = StyleSheet.create({ cover: { borderRadius: 8 }, row: { flexShrink: 0 } });
