import type { ViewStyle } from 'react-native';

/** Empty in the phone app. In browsers it hides the buttons of other videos: tabbing to them would scroll there. */
export const fadedOut: ViewStyle = {};
