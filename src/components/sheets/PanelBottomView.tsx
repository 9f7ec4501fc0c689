import { type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheetContext } from './BottomSheetContext';
import { kPanelBottomViewHorizontalDefaultPadding } from './kPanelBottomViewHorizontalDefaultPadding';

interface PanelBottomViewProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The bar under a page's scrolling content, for its main buttons. */
export const PanelBottomView = ({ style, children }: PanelBottomViewProps) => {
  const { bottom } = useSafeAreaInsets();
  const sheet = useContext(BottomSheetContext);
  /** The sheet's lower end may be out of view. The bar moves up to stay visible, until the sheet closes. */
  const lift = useAnimatedStyle(() => {
    if (!sheet) return { transform: [] };
    const heights = sheet.snapPoints.value;
    const inView = Math.max(sheet.pos.value, heights[1] ?? 0);
    return { transform: [{ translateY: Math.min(inView - (heights.at(-1) ?? 0), 0) }] };
  });
  return (
    <Animated.View style={[styles.bar, { paddingBottom: Math.max(bottom, 12) }, style, lift]}>
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  bar: { paddingTop: 12, paddingHorizontal: kPanelBottomViewHorizontalDefaultPadding },
});
