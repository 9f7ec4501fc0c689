import type { ViewStyle } from 'react-native';

/** Cuts off what reaches beyond; a browser never scrolls there either, not even to a field that takes the focus. */
export const clipped: ViewStyle = { overflow: 'hidden' };
