import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** The left and right padding of a style, added up. */
export const horizontalPadding = (style: StyleProp<ViewStyle>) => {
  const { paddingLeft, paddingRight, paddingHorizontal, padding } = StyleSheet.flatten(style) ?? {};
  const side = (own: unknown) => {
    const value = own ?? paddingHorizontal ?? padding ?? 0;
    return typeof value === 'number' ? value : Number.parseInt(String(value), 10) || 0;
  };
  return side(paddingLeft) + side(paddingRight);
};
