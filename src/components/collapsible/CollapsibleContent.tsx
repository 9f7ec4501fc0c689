import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

interface CollapsibleContentProps extends Pick<ViewProps, 'onLayout'> {
  /** Its height decides how much of the content shows. */
  style?: ComponentProps<typeof Animated.View>['style'];
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const CollapsibleContent = ({ style, contentStyle, onLayout, children }: CollapsibleContentProps) => (
  <Animated.View style={[styles.window, style]}>
    <View onLayout={onLayout} style={[styles.content, contentStyle]}>
      {children}
    </View>
  </Animated.View>
);

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
