import { Portal } from '@gorhom/portal';
import { BlurView } from 'expo-blur';
import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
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

const ActionSheet = ({ height, frame, children }: LayerProps & { frame: ViewStyle }) => {
  const risen = useAnimatedStyle(() => ({ height: height.value }));
  return <Animated.View style={[styles.sheet, frame, risen]}>{children}</Animated.View>;
};

interface BidSheetProps extends LayerProps {
  frame: ViewStyle;
  isBackdropBlurred?: boolean;
  onPressOutside: () => void;
}

/** Above every screen; a press beside it closes it. */
export const BidSheet = ({ height, frame, isBackdropBlurred, onPressOutside, children }: BidSheetProps) => (
  <Portal hostName="portal">
    {isBackdropBlurred && <Backdrop height={height} />}
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={onPressOutside}
      style={[StyleSheet.absoluteFill, styles.catcher]}
    />
    <ActionSheet height={height} frame={frame}>
      {children}
    </ActionSheet>
  </Portal>
);

const styles = StyleSheet.create({
  catcher: { cursor: 'auto' },
  sheet: { position: 'absolute', overflow: 'hidden', justifyContent: 'flex-end' },
});
