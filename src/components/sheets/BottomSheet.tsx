import { type ReactNode, useContext, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { clipped } from '@/components/layout/clipped';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { Dialog } from '@/components/modals/Dialog';
import { BottomSheetContext } from './BottomSheetContext';
import { SheetDragContext } from './SheetDragContext';

/** Extra height at the sheet's lower end, visible when it is pulled up beyond its highest position. */
const SPARE = 64;

/** The sheet at its full height, moved down by the part out of view. If `isSheet` is false, it fills its parent. */
export const BottomSheet = ({ children }: { children?: ReactNode }) => {
  const sheet = useContext(BottomSheetContext);
  const drag = useContext(SheetDragContext);
  if (!sheet || !drag) throw new Error('A BottomSheet needs a BottomSheetProvider above it.');
  const isDark = useIsDarkMode();
  const { isSheet, isOpen } = drag;
  const { top, bottom, left, right } = useSafeAreaInsets();
  const insets = useMemo(
    () => ({ top: isSheet ? 0 : top, bottom, left, right }),
    [isSheet, top, bottom, left, right],
  );
  const { pos, snapPoints } = sheet;
  const body = useAnimatedStyle(() => {
    if (!isSheet) return { height: '100%', transform: [] };
    const highest = snapPoints.value.at(-1) ?? 0;
    return { height: highest + SPARE, transform: [{ translateY: highest - pos.value }] };
  });
  const content = useAnimatedStyle(() => ({ height: isSheet ? (snapPoints.value.at(-1) ?? 0) : '100%' }));
  return (
    <View
      style={[StyleSheet.absoluteFill, isSheet && clipped]}
      pointerEvents={isOpen || !isSheet ? 'box-none' : 'none'}
    >
      <GestureDetector gesture={drag.drag}>
        <Dialog
          role={isSheet ? 'dialog' : 'none'}
          style={[isSheet && [styles.sheet, { backgroundColor: isDark ? '#191919' : '#fff' }], body]}
          onEscape={isSheet && isOpen ? drag.dismiss : undefined}
        >
          <Animated.View style={content}>
            <BottomSheetContext value={isSheet ? sheet : null}>
              <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>
            </BottomSheetContext>
          </Animated.View>
          {isSheet && (
            <View style={styles.grip}>
              <View style={styles.handle} />
            </View>
          )}
        </Dialog>
      </GestureDetector>
    </View>
  );
};

const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -SPARE,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    ...clipped,
  },
  // Lies over the content. If that is a list, pulling it up scrolls it, so the sheet is pulled up by this grip.
  grip: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    paddingTop: 6,
    paddingBottom: 14,
    paddingHorizontal: 40,
  },
  handle: {
    width: 36,
    height: 4,
    borderRadius: 2,
    backgroundColor: 'rgba(128, 128, 128, 0.55)',
  },
});
