import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isWeb } from '@/services/environment';

interface AriaHiddenWhenCoveredProps {
  isCovered: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * In the phone app, hides covered content from screen readers: they would read it, and a press on it would hit the
 * cover.
 */
export const AriaHiddenWhenCovered = ({
  isCovered,
  style = styles.fill,
  children,
}: AriaHiddenWhenCoveredProps) =>
  isWeb ? (
    children
  ) : (
    <View aria-hidden={isCovered} pointerEvents="box-none" collapsable={false} style={style}>
      {children}
    </View>
  );

const styles = StyleSheet.create({ fill: { flex: 1 } });
