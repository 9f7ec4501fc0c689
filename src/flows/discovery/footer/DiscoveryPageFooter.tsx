import type { StyleProp, ViewStyle } from 'react-native';

/** Only browsers have a foot of the page. */
export const DiscoveryPageFooter = (_: { style?: StyleProp<ViewStyle> }) => null;
