import { colord } from 'colord';
import type { ViewStyle } from 'react-native';

export const focusRing = (color: string): ViewStyle => ({
  boxShadow: `0px 0px 0px 3px ${colord(color).alpha(0.2).toRgbString()}`,
});
