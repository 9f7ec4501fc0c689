import { Portal } from '@gorhom/portal';
import { BlurView } from 'expo-blur';
import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Dialog } from '@/components/modals/Dialog';
import { useOnBack } from '@/components/navigation/useOnBack';
import { SHEET_HEIGHT } from './rowHeight';

interface LayerProps extends PropsWithChildren {
  height: SharedValue<number>;
}

/** A browser blurs nothing behind a parent that is or was fading, so the blur itself fades. */
const FadingBlur = Animated.createAnimatedComponent(BlurView);

const Backdrop = ({ height }: LayerProps) => {
  const faded = useAnimatedStyle(() => ({ opacity: height.value / SHEET_HEIGHT }));
  return <FadingBlur intensity={80} pointerEvents="none" style={[StyleSheet.absoluteFill, faded]} />;
};

interface ActionSheetProps extends LayerProps {
  role: 'menu' | 'dialog';
  frame: ViewStyle;
  onClose: () => void;
}

const ActionSheet = ({ height, role, frame, onClose, children }: ActionSheetProps) => {
  useOnBack(onClose);
  const risen = useAnimatedStyle(() => ({ height: height.value }));
  return (
    <Dialog role={role} aria-label="Other prices" onEscape={onClose} style={[styles.sheet, frame, risen]}>
      {children}
    </Dialog>
  );
};

interface BidSheetProps extends ActionSheetProps {
  isBackdropBlurred?: boolean;
}

/** Above every screen; Back, Escape and a press beside it close it. */
export const BidSheet = ({ isBackdropBlurred, ...sheet }: BidSheetProps) => (
  <Portal hostName="portal">
    {isBackdropBlurred && <Backdrop height={sheet.height} />}
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={sheet.onClose}
      style={[StyleSheet.absoluteFill, styles.catcher]}
    />
    <ActionSheet {...sheet} />
  </Portal>
);

const styles = StyleSheet.create({
  catcher: { cursor: 'auto' },
  sheet: { position: 'absolute', overflow: 'hidden', justifyContent: 'flex-end' },
});
