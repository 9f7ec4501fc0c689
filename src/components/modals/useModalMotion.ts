import { useLayoutEffect } from 'react';
import { type SharedValue, useSharedValue, type WithSpringConfig, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useExitBeforeLeaving } from './useExitBeforeLeaving';

const ENTER: WithSpringConfig = { mass: 1, stiffness: 260, damping: 26 };
/** Clamped: it stops where it arrives, and so the page is left without a pause. */
const LEAVE: WithSpringConfig = { mass: 1, stiffness: 300, damping: 24, overshootClamping: true };

interface ModalMotion {
  onLeft?: () => void;
  /** The way in, from 0 to 1; a spring where none is given. */
  enterBackdrop?: () => number;
  enterCard?: () => number;
}

const springIn = () => withSpring(1, ENTER);

/** Two values from 0 to 1 for a page's backdrop and its card; both are back at 0 before the page is left. */
export const useModalMotion = ({
  onLeft,
  enterBackdrop = springIn,
  enterCard = springIn,
}: ModalMotion = {}) => {
  const backdrop = useSharedValue(0);
  const card = useSharedValue(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page enters once
  useLayoutEffect(() => {
    backdrop.value = enterBackdrop();
    card.value = enterCard();
  }, []);
  const { leave, isLeaving } = useExitBeforeLeaving({
    onLeft,
    playExit: (whenPlayed) => {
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
