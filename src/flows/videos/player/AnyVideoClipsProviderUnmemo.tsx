import { type PropsWithChildren, useEffect, useMemo, useRef } from 'react';
import type { FlatList } from 'react-native';
import { BehaviorSubject, type Observable } from 'rxjs';
import { useAdaptiveContainerSize } from '@/components/layout/useAdaptiveContainerSize';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { useStableRef } from '@/services/observables/useStableRef';
import { AnyVideoClipsContext, type AnyVideoClipsOptions } from './AnyVideoClipsContext';

interface AnyVideoClipsProviderProps extends AnyVideoClipsOptions {
  productStack?: boolean;
  /** Index of the current video, for a page that needs to know it. The player starts there. */
  currentIndex$?: BehaviorSubject<number>;
  /** The player scrolls to each index that this emits. */
  indexUpdated$?: Observable<number>;
}

const MOBILE_WIDTH = 600;

/** The context of the player, its videos and their overlays. The player fills the nearest `LayoutMeasurer`. */
export const AnyVideoClipsProviderUnmemo = ({
  active,
  nested,
  editable,
  embedded,
  productStack = true,
  currentIndex$: givenIndex$,
  indexUpdated$,
  onUpdated,
  onDeleted,
  children,
}: PropsWithChildren<AnyVideoClipsProviderProps>) => {
  const { width, height } = useAdaptiveContainerSize();
  const listRef = useRef<FlatList<AnyVideo>>(null);
  const activeLiveStreamId$ = useStableRef(() => new BehaviorSubject<string | undefined>(undefined));
  const ownIndex$ = useStableRef(() => new BehaviorSubject(0));
  const currentIndex$ = givenIndex$ ?? ownIndex$;
  const initialIndex = useStableRef(() => currentIndex$.value);

  useEffect(() => {
    const scrolling = indexUpdated$?.subscribe((index) => {
      if (index >= 0) listRef.current?.scrollToOffset({ offset: index * height, animated: true });
    });
    return () => scrolling?.unsubscribe();
  }, [indexUpdated$, height]);

  const value = useMemo(
    () => ({
      active,
      nested,
      editable,
      embedded,
      productStack,
      listRef,
      initialIndex,
      currentIndex$,
      activeLiveStreamId$,
      pageSize: { width, height },
      isMobileLayout: width <= MOBILE_WIDTH,
      onUpdated,
      onDeleted,
    }),
    [
      active,
      nested,
      editable,
      embedded,
      productStack,
      initialIndex,
      currentIndex$,
      activeLiveStreamId$,
      width,
      height,
      onUpdated,
      onDeleted,
    ],
  );
  return <AnyVideoClipsContext value={value}>{children}</AnyVideoClipsContext>;
};
