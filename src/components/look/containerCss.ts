import type { ViewStyle } from 'react-native';

/** The pill of a badge. */
export const containerCss: ViewStyle = {
  minHeight: 23,
  borderRadius: 12,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  paddingVertical: 0,
  paddingHorizontal: 12,
};
