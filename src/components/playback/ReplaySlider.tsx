import Slider from '@react-native-community/slider';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useReplayPlayerContext } from './ReplayPlayerContext';
import { useTimer } from './useTimer';

/** In ms. How long the slider shows the chosen position, until the video has moved there. */
const SEEKING_FOR = 1000;

interface ReplaySliderProps {
  onSlidingStart?: () => void;
  /** Called `SEEKING_FOR` after the user has chosen a position, when the video should have moved there. */
  onSought?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A slider that shows and changes the position of a replay. */
export const ReplaySlider = ({ onSlidingStart, onSought, style }: ReplaySliderProps) => {
  const { state$, command$ } = useReplayPlayerContext();
  const [{ position, duration }] = useBehaviorSubject(state$);
  const [sought, setSought] = useState<number>();
  const { arm } = useTimer();
  const seek = (to: number) => {
    setSought(to);
    command$.next({ type: 'seeking', position: (duration ?? 0) * to });
    arm(() => {
      setSought(undefined);
      onSought?.();
    }, SEEKING_FOR);
  };
  const fraction = sought ?? (duration ? position / duration : 0);
  return (
    <Slider
      accessibilityLabel="Position"
      aria-valuenow={Math.round(100 * fraction)}
      minimumValue={0}
      maximumValue={1}
      tapToSeek
      disabled={duration === undefined}
      value={fraction}
      minimumTrackTintColor="white"
      maximumTrackTintColor="rgba(255, 255, 255, 0.35)"
      thumbTintColor="white"
      onSlidingStart={onSlidingStart}
      onSlidingComplete={seek}
      style={style}
    />
  );
};
