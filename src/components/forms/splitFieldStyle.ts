import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

const placing =
  /^(margin.*|flex|flexGrow|flexShrink|flexBasis|width|minWidth|maxWidth|alignSelf|position|top|right|bottom|left|zIndex|opacity)$/;

/** Splits a field's style: `place` positions the whole field with its message, `box` is for the box around the text. */
export const splitFieldStyle = (style: StyleProp<ViewStyle>): { place: ViewStyle; box: ViewStyle } => {
  const rules = Object.entries(StyleSheet.flatten(style) ?? {});
  return {
    place: Object.fromEntries(rules.filter(([name]) => placing.test(name))),
    box: Object.fromEntries(rules.filter(([name]) => !placing.test(name))),
  };
};
