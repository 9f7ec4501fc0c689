import type { StyleProp, ViewStyle } from 'react-native';

/** Renders nothing: only the web has a page footer. */
export const DiscoveryPageFooter = (_: { style?: StyleProp<ViewStyle> }) => null;
