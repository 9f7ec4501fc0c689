import { use, useCallback, useEffect, useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type ScrollView,
  useWindowDimensions,
  type View,
} from 'react-native';
import type { Observable } from 'rxjs';
import { useSafeCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { ShowCaseNavigatorContext } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { useAdaptiveContainerSize } from '@/components/layout/useAdaptiveContainerSize';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { WrappedRowContainerHandle } from '@/components/layout/WrappedRowContainer';
import { kDefaultImageCarouselHeight } from '@/components/photoViewer/ImageCarousel';
import type { Profile } from '@/domain/profile/Profile';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

/** A request from the page to its content. */
export interface PageEvent {
  type: 'scroll-to-element';
  target: 'variants';
}

interface PdpOptions {
  events$?: Observable<PageEvent>;
  sellerProfile?: Profile;
}

/** Width of the text column beside the pictures, and of the purchase steps that replace it; in design units. */
export const kColumnWidth = 414;
/** The snap index of the show's sheet at its tallest. */
const TALL = 2;
const FLASH_DELAY = 500;

/** The layout of a product's page, and how far it is scrolled. */
export const usePdp = ({ events$, sellerProfile }: PdpOptions) => {
  const uid = useCurrentUserId();
  const isMobile = useIsMobileLayout();
  const window = useWindowDimensions();
  const { rpx } = useResponsiveContext();
  const room = useAdaptiveContainerSize();
  /** Whether pictures and text are side by side: if both get at least the width of a phone. */
  const hasTwoColumns = room.width >= 2 * rpx(kColumnWidth);
  const imageContainerWidth = hasTwoColumns ? room.width - rpx(kColumnWidth) : room.width;
  const highest = hasTwoColumns ? 0.7 * room.height : 0.4 * window.height;
  const imageContainerHeight = Math.round(
    Math.max(kDefaultImageCarouselHeight, Math.min(imageContainerWidth, highest)),
  );

  const heights = useRef({ images: 0, price: 0, scrolled: 0 });
  const [isTopViewVisible, setIsTopViewVisible] = useState(false);
  const updateHeights = useCallback((change: Partial<typeof heights.current>) => {
    heights.current = { ...heights.current, ...change };
    const { images, price, scrolled } = heights.current;
    setIsTopViewVisible(scrolled > images + price);
  }, []);
  const onImageContainerLayout = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => updateHeights({ images: nativeEvent.layout.height }),
    [updateHeights],
  );
  const onPriceViewLayout = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => updateHeights({ price: nativeEvent.layout.height }),
    [updateHeights],
  );
  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      updateHeights({ scrolled: nativeEvent.contentOffset.y }),
    [updateHeights],
  );

  /**
   * Whether the page is in a sheet or card that is shorter than the window, and so needs no padding for the status bar.
   * Not determined in browsers and on wide layouts.
   */
  const [isModalPresentation, setIsModalPresentation] = useState(false);
  const onLayout = usePersistFn(({ nativeEvent }: LayoutChangeEvent) => {
    if (isMobile && Platform.OS !== 'web') setIsModalPresentation(nativeEvent.layout.height < window.height);
  });

  const scrollViewRef = useRef<ScrollView>(null);
  const columnRef = useRef<View>(null);
  const variantsContainerRef = useRef<WrappedRowContainerHandle>(null);
  /**
   * Scrolls by as much as a row has grown or shrunk, so that the option below it, which the buyer has just pressed,
   * doesn't move.
   */
  const keepPlace = useCallback((grownBy: number) => {
    scrollViewRef.current?.scrollTo({ y: heights.current.scrolled + grownBy, animated: false });
  }, []);
  const show = useSafeCurrentShow();
  const showRoom = use(ShowCaseNavigatorContext);
  const scrollToVariants = usePersistFn(() => {
    if (!columnRef.current) return;
    variantsContainerRef.current?.measureLayout(columnRef.current, (_left, top) => {
      scrollViewRef.current?.scrollTo({ y: top, animated: true });
      if (show?.type === 'liveShow' && isMobile) showRoom?.actions.current?.bottomSheetRef()?.snapTo(TALL);
      setTimeout(() => variantsContainerRef.current?.flash(), FLASH_DELAY);
    });
  });
  useEffect(() => {
    const subscription = events$?.subscribe(scrollToVariants);
    return () => subscription?.unsubscribe();
  }, [events$, scrollToVariants]);

  return {
    sellerId: sellerProfile?.id,
    isOwner: Boolean(uid && uid === sellerProfile?.id),
    hasTwoColumns,
    imageContainerWidth,
    imageContainerHeight,
    isModalPresentation,
    isTopViewVisible: isTopViewVisible && !hasTwoColumns,
    scrollViewRef,
    columnRef,
    variantsContainerRef,
    keepPlace,
    onLayout,
    onImageContainerLayout,
    onPriceViewLayout,
    onScroll,
  };
};
