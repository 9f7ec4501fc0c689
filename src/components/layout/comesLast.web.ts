import type { ViewStyle } from 'react-native';

export const comesLast = { order: 1 } as object as ViewStyle;
