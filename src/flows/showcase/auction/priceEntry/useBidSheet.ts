import { type RefObject, use, useCallback, useEffect, useState } from 'react';
import { useWindowDimensions, type View } from 'react-native';
import { Easing, type SharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { EMPTY, merge } from 'rxjs';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { AppModalContext } from '@/components/modals/AppModalContext';
import type { AuctionBidding } from '@/flows/showcase/auction/context/AuctionBiddingContext';
import { focusedShowCasePageKey$ } from '@/flows/showcase/context/focusedShowCasePageKey$';
import { usePersistFn } from '@/services/async/usePersistFn';
import { ROW, SHEET_HEIGHT } from './rowHeight';

export type BidSheetContent = 'prices' | 'keypad';

const noAnchor = { left: 0, top: 0, width: 0, height: 0 };
const steadily = (duration: number) => ({ duration, easing: Easing.inOut(Easing.linear) });
const EDGE = 20;

interface BidSheetOptions {
  /** The button above which the sheet rises. */
  button: RefObject<View | null>;
  actionSheet: AuctionBidding['actionSheet'];
  /** The opacity of the bar that holds the button. The keypad takes the bar's place. */
  underlayOpacity?: SharedValue<number>;
  containerWidth?: number;
}

/** The position, content and animation of the price entry. */
export const useBidSheet = ({ button, actionSheet, underlayOpacity, containerWidth }: BidSheetOptions) => {
  const { height, offsetY } = actionSheet;
  const window = useWindowDimensions();
  const [content, setContent] = useState<BidSheetContent>();
  const [isClosing, setIsClosing] = useState(false);
  const [anchor, setAnchor] = useState(noAnchor);

  const measure = usePersistFn(() =>
    button.current?.measureInWindow((left, top, width, tall) =>
      setAnchor({ left, top, width, height: tall }),
    ),
  );
  const open = usePersistFn((next: BidSheetContent) => {
    measure();
    setContent(next);
    setIsClosing(false);
    if (next === 'keypad' && underlayOpacity) underlayOpacity.value = withTiming(0, steadily(200));
    offsetY.value = next === 'keypad' ? ROW : 0;
    height.value = withTiming(SHEET_HEIGHT, steadily(200));
  });
  const close = usePersistFn((thenOpen?: BidSheetContent) => {
    if (!content) return;
    setIsClosing(true);
    const end = () => {
      setContent(undefined);
      if (thenOpen) open(thenOpen);
    };
    height.value = withTiming(0, steadily(content === 'keypad' ? 150 : 200), (finished) => {
      if (!finished) return;
      offsetY.value = 0;
      scheduleOnRN(end);
    });
    if (underlayOpacity) underlayOpacity.value = withDelay(100, withTiming(1, steadily(150)));
  });

  // Close the sheet when anything else opens: it would stay on top, and a press meant for "Decline" would bid.
  const cards = use(AppModalContext);
  const { sheetScreens$ } = useShowCaseContext();
  useEffect(() => {
    const comes$ = merge<unknown[]>(cards ?? EMPTY, sheetScreens$, focusedShowCasePageKey$);
    const coming = comes$.subscribe(() => close());
    return () => coming.unsubscribe();
  }, [cards, sheetScreens$, close]);

  const leave = useCallback(() => {
    height.value = 0;
    offsetY.value = 0;
    if (underlayOpacity) underlayOpacity.value = 1;
  }, [height, offsetY, underlayOpacity]);
  useEffect(() => leave, [leave]);

  const right = anchor.left + anchor.width;
  const frames = {
    prices: { left: anchor.left, width: anchor.width, bottom: window.height - anchor.top + 5 },
    keypad: {
      left: containerWidth ? right - containerWidth + 2 * EDGE : EDGE,
      width: (containerWidth ?? window.width) - 2 * EDGE,
      bottom: window.height - anchor.top - anchor.height,
    },
  };
  return { content, frame: content && frames[content], isClosing, open, close, measure };
};
