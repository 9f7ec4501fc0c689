import { Portal } from '@gorhom/portal';
import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, type ViewStyle } from 'react-native';
import { type SharedValue, useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';
import { FadingBlur } from '@/components/look/FadingBlur';
import { useCoverPages } from '@/components/modals/AriaHiddenUnderPortal';
import { Dialog } from '@/components/modals/Dialog';
import { useOnBack } from '@/components/navigation/useOnBack';
import { SHEET_HEIGHT } from './rowHeight';

interface LayerProps extends PropsWithChildren {
  height: SharedValue<number>;
}

const Backdrop = ({ height }: LayerProps) => {
  const shown = useDerivedValue(() => height.value / SHEET_HEIGHT);
  return <FadingBlur intensity={80} shown={shown} />;
};

interface ActionSheetProps extends LayerProps {
  role: 'menu' | 'dialog';
  frame: ViewStyle;
  /** Presses are ignored while the sheet closes: they were meant for what it offered before. */
  isClosing: boolean;
  onClose: () => void;
}

const ActionSheet = ({ height, role, frame, isClosing, onClose, children }: ActionSheetProps) => {
  useOnBack(onClose);
  useCoverPages();
  const risen = useAnimatedStyle(() => ({ height: height.value }));
  return (
    <Dialog
      role={role}
      aria-label="Other prices"
      onEscape={onClose}
      pointerEvents={isClosing ? 'none' : 'auto'}
      style={[styles.sheet, frame, risen]}
    >
      {children}
    </Dialog>
  );
};

interface BidSheetProps extends ActionSheetProps {
  isBackdropBlurred?: boolean;
}

/** A sheet above every screen. Back, Escape or a press outside closes it. */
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
