import type { ViewStyle } from 'react-native';

/** For the buttons of a video that has gone: in a browser the keyboard would scroll back to them. */
export const fadedOut: ViewStyle = {};
