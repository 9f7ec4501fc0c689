import { StyleSheet, View, type ViewProps } from 'react-native';

export interface AriaHiddenWhenCoveredProps
  extends Pick<ViewProps, 'style' | 'onStartShouldSetResponderCapture' | 'children'> {
  isCovered: boolean;
}

/** Hides covered content from screen readers: they would read it, and a press on it would hit the cover. */
export const AriaHiddenWhenCovered = ({ isCovered, ...view }: AriaHiddenWhenCoveredProps) => (
  <View aria-hidden={isCovered} pointerEvents="box-none" collapsable={false} style={styles.fill} {...view} />
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
