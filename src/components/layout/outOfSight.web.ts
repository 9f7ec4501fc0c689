import type { ViewStyle } from 'react-native';

export const outOfSight = { visibility: 'hidden' } as ViewStyle;
