import type { ViewStyle } from 'react-native';

// The transition keeps the buttons visible until they have faded out.
export const fadedOut = {
  visibility: 'hidden',
  transitionProperty: 'visibility',
  transitionDuration: '250ms',
} as ViewStyle;
