import type { ViewStyle } from 'react-native';

/** In browsers, places an element after its siblings although it is rendered before them. */
export const comesLast: ViewStyle = {};
