import { type CSSProperties, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { usePersistFn } from '@/services/async/usePersistFn';
import { type CommentListProps, SCROLLED_UP } from './CommentListProps';
import { CommentRow } from './CommentRow';

/** How many comments are rendered at first, and how many more whenever the viewer scrolls near the oldest of them. */
const STEP = 50;
const NEAR = 300;

/**
 * Browsers keep a `column-reverse` list at its lower end: rows added above never move what is being read.
 * Its scroll position is 0 at the bottom, and negative further up.
 */
const scroller: CSSProperties = {
  display: 'flex',
  flexDirection: 'column-reverse',
  height: '100%',
  overflowY: 'auto',
  overscrollBehavior: 'contain',
  scrollbarWidth: 'none',
  touchAction: 'pan-y',
};
/** Clips the new comments that are still sliding up from below: they would count as scrollable content. */
const content: CSSProperties = { flexShrink: 0, overflow: 'clip' };

export const CommentList = ({
  ref,
  data,
  hasMore,
  isLoading,
  onLoadMore,
  failure,
  onScrolledUpStateChanged,
  storeSellerId,
}: CommentListProps) => {
  const { rpx } = useResponsiveContext();
  const scrollerRef = useRef<HTMLDivElement>(null);
  const rowsRef = useRef<HTMLDivElement>(null);
  const wasScrolledUp = useRef(false);
  /** The list is scrolling to the newest comment, because the viewer has asked for it. */
  const isReturning = useRef(false);
  /** The list's least height since the viewer has scrolled up. */
  const leastHeight = useRef(0);
  const [drawnCount, setDrawnCount] = useState(STEP);
  useImperativeHandle(ref, () => ({
    // Wait a frame, until the comments that were held back have been rendered.
    scrollToNewMessage: () =>
      requestAnimationFrame(() => {
        isReturning.current = true;
        scrollerRef.current?.scrollTo({ top: 0, behavior: 'smooth' });
      }),
  }));

  const growNearTheEnd = usePersistFn(() => {
    const view = scrollerRef.current;
    if (!view || view.scrollHeight - view.clientHeight + view.scrollTop > NEAR) return;
    if (drawnCount < data.length) setDrawnCount(drawnCount + STEP);
    else if (hasMore && !isLoading && !failure) onLoadMore();
  });
  const onScroll = () => {
    const { scrollTop = 0, clientHeight = 0 } = scrollerRef.current ?? {};
    // When the list gets taller, for example because the follow card below closes, the browser scrolls to keep the
    // comments in place. That doesn't mean that the viewer has returned to the newest, so the growth counts as distance.
    if (!wasScrolledUp.current || clientHeight < leastHeight.current) leastHeight.current = clientHeight;
    const growth = clientHeight - leastHeight.current;
    const isScrolledUp = scrollTop < 0 && growth - scrollTop > SCROLLED_UP;
    if (isScrolledUp !== wasScrolledUp.current) {
      wasScrolledUp.current = isScrolledUp;
      isReturning.current = false;
      onScrolledUpStateChanged(isScrolledUp);
      if (!isScrolledUp) setDrawnCount(STEP);
    }
    growNearTheEnd();
  };

  // New comments slide in from below and push the others up, instead of appearing without an animation.
  const isMotionReduced = useReducedMotion();
  const newestId = data[0]?.id;
  const lastNewestId = useRef(newestId);
  const rise = usePersistFn(() => {
    const newCount = data.findIndex(({ id }) => id === lastNewestId.current);
    lastNewestId.current = newestId;
    const view = scrollerRef.current;
    const rows = rowsRef.current;
    const firstNew = rows?.children[rows.children.length - newCount];
    // Also jump to a comment that arrives while the list is returning: the browser's own scrolling would stop above it.
    const isReading = wasScrolledUp.current && !isReturning.current;
    if (newCount < 1 || !view || !rows || !firstNew || isReading) return;
    view.scrollTop = 0;
    if (isMotionReduced) return;
    const height = rows.getBoundingClientRect().bottom - firstNew.getBoundingClientRect().top;
    rows.animate([{ transform: `translateY(${height}px)` }, { transform: 'none' }], {
      duration: 250,
      easing: 'ease-out',
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: it runs for every new comment
  useLayoutEffect(rise, [newestId]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a short list may have room for more
  useEffect(growNearTheEnd, [data.length, drawnCount]);

  const stopReturning = () => {
    // The viewer has stopped on the way and goes on reading, so newer comments must be held back again.
    if (isReturning.current && wasScrolledUp.current) onScrolledUpStateChanged(true);
    isReturning.current = false;
  };
  if (!data.length && !isLoading && !failure) return null;
  const spinner = (isLoading || hasMore) && (
    <ActivityIndicator color={Colors.White} style={{ height: rpx(60) }} />
  );
  return (
    <div
      ref={scrollerRef}
      onScroll={onScroll}
      onWheel={stopReturning}
      onTouchStart={stopReturning}
      className="without-scrollbar"
      style={scroller}
    >
      <div style={content}>
        <div ref={rowsRef} role="log">
          {failure ?? spinner}
          {data
            .slice(0, drawnCount)
            .reverse()
            .map((comment) => (
              // `rise` measures this element: the row's own outermost element has no box.
              <div key={comment.id}>
                <CommentRow comment={comment} storeSellerId={storeSellerId} />
              </div>
            ))}
        </div>
      </div>
    </div>
  );
};
