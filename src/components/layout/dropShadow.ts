import type { ViewStyle } from 'react-native';

export const dropShadow = (
  offsetX: number,
  offsetY: number,
  blurRadius: number,
  color: string,
): ViewStyle => ({
  boxShadow: `${offsetX}px ${offsetY}px ${blurRadius}px ${color}`,
});
