import { useEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { FadingBlur } from '@/components/look/FadingBlur';
import { Dialog } from '@/components/modals/Dialog';
import { useOnBack } from '@/components/navigation/useOnBack';
import type { OpenMenu } from './HoldItemContext';
import { shiftIntoView } from './placement';

const OPEN = { mass: 1, stiffness: 420, damping: 30 };

/** An open menu with its backdrop: grows out of the corner next to its item. */
export const HoldItemMenu = ({
  component: Menu,
  placement,
  backgroundMode,
  userInterfaceStyle,
  onDismiss,
  onClosed,
}: OpenMenu & { onClosed: () => void }) => {
  const window = useWindowDimensions();
  const shown = useSharedValue(0);
  const [shift, setShift] = useState<{ x: number; y: number }>();
  const [isClosing, setIsClosing] = useState(false);
  const chosen = useRef<() => void>(undefined);

  const close = (then?: () => void) => {
    if (isClosing) return;
    chosen.current = then;
    setIsClosing(true);
    shown.value = withTiming(0, { duration: 130 }, (finished) => {
      if (finished) scheduleOnRN(onClosed);
    });
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once the menu has gone from the screen
  useEffect(
    () => () => {
      onDismiss?.();
      chosen.current?.();
    },
    [],
  );
  useOnBack(() => close(), !isClosing);

  const place = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (shift) return;
    setShift(shiftIntoView(placement, layout, window));
    shown.value = withSpring(1, OPEN);
  };
  const origin = `${placement.left === undefined ? 'right' : 'left'} ${placement.top === undefined ? 'bottom' : 'top'}`;
  const { x, y } = shift ?? { x: 0, y: 0 };
  const growth = useAnimatedStyle(() => ({
    opacity: interpolate(shown.value, [0, 0.5], [0, 1], 'clamp'),
    transform: [{ translateX: x }, { translateY: y }, { scale: interpolate(shown.value, [0, 1], [0.8, 1]) }],
  }));
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents={isClosing ? 'none' : 'auto'}>
      {backgroundMode === 'blur' && <FadingBlur intensity={24} tint="dark" shown={shown} />}
      <Pressable style={styles.backdrop} onPress={() => close()} accessible={false} tabIndex={-1} />
      <Dialog
        style={[styles.menu, placement, { transformOrigin: origin }, growth]}
        onLayout={place}
        role="menu"
        onEscape={() => close()}
      >
        <UserInterfaceIdiomProvider name="menu" userInterfaceStyle={userInterfaceStyle}>
          <Menu close={close} />
        </UserInterfaceIdiomProvider>
      </Dialog>
    </View>
  );
};

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, cursor: 'auto' },
  menu: { position: 'absolute' },
});
