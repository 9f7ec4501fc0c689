import { useContext } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import { BottomSheetContext } from './BottomSheetContext';
import { SheetDragContext } from './SheetDragContext';

/** Dims the page beneath the sheet. A press on it closes the sheet, if the user may close it. */
export const BottomSheetBackdrop = () => {
  const sheet = useContext(BottomSheetContext);
  const drag = useContext(SheetDragContext);
  const fade = useAnimatedStyle(() => {
    const firstHeight = sheet?.snapPoints.value[1] ?? 1;
    return { opacity: Math.min(Math.max((sheet?.pos.value ?? 0) / firstHeight, 0), 1) };
  });
  if (!drag?.isSheet) return null;
  return (
    <Animated.View style={[styles.backdrop, fade]} pointerEvents={drag.isOpen ? 'auto' : 'none'}>
      <Pressable style={styles.press} onPress={drag.dismiss} accessible={false} tabIndex={-1} />
      <SecondPressGuard duration={500} />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.54)' },
  press: { flex: 1, cursor: 'auto' },
});
