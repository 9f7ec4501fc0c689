import type { ViewStyle } from 'react-native';

// The transition keeps them in view until they have faded.
export const fadedOut = {
  visibility: 'hidden',
  transitionProperty: 'visibility',
  transitionDuration: '250ms',
} as ViewStyle;
