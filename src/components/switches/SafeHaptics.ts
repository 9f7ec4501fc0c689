import {
  type ImpactFeedbackStyle,
  impactAsync,
  type NotificationFeedbackType,
  notificationAsync,
  selectionAsync,
} from 'expo-haptics';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { isHapticsAvailable } from './isHapticsAvailable';

const play = (feedback: () => Promise<void>) => {
  if (isHapticsAvailable()) feedback().catch(onErrorIgnore);
};

/** Haptic feedback that callers needn't await. It never throws. */
export const SafeHaptics = {
  selection: () => play(selectionAsync),
  impact: (strength: ImpactFeedbackStyle) => play(() => impactAsync(strength)),
  notification: (type?: NotificationFeedbackType) => play(() => notificationAsync(type)),
};
