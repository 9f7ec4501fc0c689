import { useLayoutEffect } from 'react';
import { type SharedValue, useSharedValue, type WithSpringConfig, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useExitBeforeLeaving } from './useExitBeforeLeaving';

const ENTER: WithSpringConfig = { mass: 1, stiffness: 260, damping: 26 };
/** Clamped: without overshoot the animation ends as soon as the card is gone, and the page closes without a delay. */
const LEAVE: WithSpringConfig = { mass: 1, stiffness: 300, damping: 24, overshootClamping: true };

interface ModalMotion {
  /** True for a whole page, which is animated by its stack. */
  isStill?: boolean;
  onLeft?: () => void;
  /** Enter animations from 0 to 1. A spring by default. */
  enterBackdrop?: () => number;
  enterCard?: () => number;
}

const springIn = () => withSpring(1, ENTER);

/** Returns animated values from 0 to 1 for a page's backdrop and card. Both are 0 again before the page closes. */
export const useModalMotion = ({
  isStill = false,
  onLeft,
  enterBackdrop = springIn,
  enterCard = springIn,
}: ModalMotion = {}) => {
  const start = isStill ? 1 : 0;
  const backdrop = useSharedValue(start);
  const card = useSharedValue(start);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page enters once
  useLayoutEffect(() => {
    if (isStill) return;
    backdrop.value = enterBackdrop();
    card.value = enterCard();
  }, []);
  const { leave, isLeaving } = useExitBeforeLeaving({
    onLeft,
    playExit: isStill
      ? undefined
      : (whenPlayed) => {
          const goneOf = (other: SharedValue<number>) => (finished?: boolean) => {
            'worklet';
            if (finished && other.value === 0) scheduleOnRN(whenPlayed);
          };
          backdrop.value = withSpring(0, LEAVE, goneOf(card));
          card.value = withSpring(0, LEAVE, goneOf(backdrop));
        },
  });
  return { backdrop, card, leave, isLeaving };
};
