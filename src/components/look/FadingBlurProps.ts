import type { BlurTint } from 'expo-blur';
import type { SharedValue } from 'react-native-reanimated';

export interface FadingBlurProps {
  tint?: BlurTint;
  /** Once it is all there. */
  intensity: number;
  /** How much of it is there, from 0 to 1. */
  shown: SharedValue<number>;
}
