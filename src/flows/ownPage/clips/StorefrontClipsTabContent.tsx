import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { useParentLayout } from '@/components/layout/useParentLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { SegmentControl } from '@/components/switches/SegmentControl';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useIsKesClipsFeatureEnabled } from '@/services/publicConfig/useIsKesClipsFeatureEnabled';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import {
  StorefrontCustomerReviewList,
  StorefrontKesClipList,
  StorefrontSentThankYouList,
} from './storefrontVideoLists';

const kesClips = {
  name: 'Featured Products',
  List: StorefrontKesClipList,
  report: (events: AnalyticEvents) => events.storefrontKesClipsTabViewed(),
};
const orderVideos = [
  {
    name: 'Customer Reviews',
    List: StorefrontCustomerReviewList,
    report: (events: AnalyticEvents) => events.storefrontCustomerReviewsTabViewed(),
  },
  {
    name: 'Sent Thank Yous',
    List: StorefrontSentThankYouList,
    report: (events: AnalyticEvents) => events.storefrontSentThankYouVideosTabViewed(),
  },
];
type Segment = typeof kesClips;

/**
 * Once opened, a list stays mounted, so that it keeps its state. While another list is selected, it is off screen and
 * paused.
 */
const Lists = ({ segments, selected }: { segments: Segment[]; selected: Segment | undefined }) => {
  const uid = useCurrentUserId();
  const { width = 0, height } = useParentLayout() ?? {};
  const [opened, setOpened] = useState<Segment[]>([]);
  // A list needs a size to mount, but stays mounted without one: in browsers a covered page has none.
  if (height && selected && !opened.includes(selected)) setOpened([...opened, selected]);
  if (!uid) return null;
  return segments.map((segment) => {
    const { name, List } = segment;
    const active = segment === selected;
    return (
      <View
        key={name}
        aria-hidden={!active}
        style={[StyleSheet.absoluteFill, !active && { transform: [{ translateX: -10 * width }] }]}
      >
        {opened.includes(segment) && <List uid={uid} active={active} />}
      </View>
    );
  });
};

/** The seller's clips, and the review and thank-you videos that belong to orders. */
const StorefrontClipsTabContent = () => {
  const { rpx } = useResponsiveContext();
  const segments = useIsKesClipsFeatureEnabled() ? [kesClips, ...orderVideos] : orderVideos;
  const [index, setIndex] = useState(0);
  const selected = segments[index];
  usePageViewTracking((events) => selected?.report(events), [selected]);
  return (
    <View style={styles.page}>
      <View style={[styles.control, { padding: rpx(10) }]}>
        <SegmentControl
          rounded
          isDarkMode
          segments={segments.map(({ name }) => name)}
          selectedIndex={index}
          onSelectedIndexChange={setIndex}
        />
      </View>
      <LayoutMeasurer style={styles.lists}>
        <Lists segments={segments} selected={selected} />
      </LayoutMeasurer>
    </View>
  );
};
export default StorefrontClipsTabContent;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center' },
  control: { width: '100%', maxWidth: 650 },
  lists: { width: '100%', maxWidth: 850, overflow: 'hidden' },
});
