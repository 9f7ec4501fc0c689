import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

const placing =
  /^(margin.*|flex|flexGrow|flexShrink|flexBasis|width|minWidth|maxWidth|alignSelf|position|top|right|bottom|left|zIndex|opacity)$/;

/** What places a field goes to the whole of it, its message included; how it looks, to the box of its text. */
export const splitFieldStyle = (style: StyleProp<ViewStyle>): { place: ViewStyle; box: ViewStyle } => {
  const rules = Object.entries(StyleSheet.flatten(style) ?? {});
  return {
    place: Object.fromEntries(rules.filter(([name]) => placing.test(name))),
    box: Object.fromEntries(rules.filter(([name]) => !placing.test(name))),
  };
};
