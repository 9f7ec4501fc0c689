import type { ViewStyle } from 'react-native';

export const absoluteFillCss: ViewStyle = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 };
