import type { ViewStyle } from 'react-native';

export const clipped = { overflow: 'clip' } as object as ViewStyle;
