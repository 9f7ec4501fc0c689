import type { BlurTint } from 'expo-blur';
import type { SharedValue } from 'react-native-reanimated';

export interface FadingBlurProps {
  tint?: BlurTint;
  /** The intensity when the blur has faded in. */
  intensity: number;
  /** How far the blur has faded in, from 0 to 1. */
  shown: SharedValue<number>;
}
