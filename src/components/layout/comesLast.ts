import type { ViewStyle } from 'react-native';

/** In a browser: puts what is written first after its neighbours. */
export const comesLast: ViewStyle = {};
