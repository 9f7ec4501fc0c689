import { StyleSheet, View, type ViewProps } from 'react-native';
import { isWeb } from '@/services/environment';

interface AriaHiddenWhenCoveredProps
  extends Pick<ViewProps, 'style' | 'onStartShouldSetResponderCapture' | 'children'> {
  isCovered: boolean;
}

/**
 * In the phone app, hides covered content from screen readers: they would read it, and a press on it would hit the
 * cover.
 */
export const AriaHiddenWhenCovered = ({
  isCovered,
  style = styles.fill,
  onStartShouldSetResponderCapture,
  children,
}: AriaHiddenWhenCoveredProps) =>
  isWeb ? (
    children
  ) : (
    <View
      aria-hidden={isCovered}
      pointerEvents="box-none"
      onStartShouldSetResponderCapture={onStartShouldSetResponderCapture}
      collapsable={false}
      style={style}
    >
      {children}
    </View>
  );

const styles = StyleSheet.create({ fill: { flex: 1 } });
