import type { ViewStyle } from 'react-native';

/** Clips overflowing content. Browsers can't scroll to it either, not even when a hidden field takes the focus. */
export const clipped: ViewStyle = { overflow: 'hidden' };
