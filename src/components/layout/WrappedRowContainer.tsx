import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, type View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { RowContainer, type RowContainerProps } from './RowContainer';
import { useResponsiveContext } from './useResponsiveContext';

export interface WrappedRowContainerHandle {
  /** Measures the section's position inside the given scroll view. */
  measureLayout: View['measureLayout'];
  flash: () => void;
}

interface WrappedRowContainerProps extends Omit<RowContainerProps, 'ref'> {
  errorMsg?: string;
  ref?: Ref<WrappedRowContainerHandle>;
}

export const WrappedRowContainer = ({ errorMsg, ref, children, ...row }: WrappedRowContainerProps) => {
  const { rpx } = useResponsiveContext();
  const view = useRef<View>(null);
  const glow = useSharedValue(0);
  const glowStyle = useAnimatedStyle(() => ({ opacity: glow.value }));
  useImperativeHandle(
    ref,
    () => ({
      measureLayout: (...args) => view.current?.measureLayout(...args),
      flash: () => {
        glow.value = withSequence(
          withTiming(1, { duration: 150 }),
          withTiming(0.2, { duration: 200 }),
          withTiming(1, { duration: 150 }),
          withTiming(0, { duration: 600 }),
        );
      },
    }),
    [glow],
  );
  return (
    <RowContainer {...row} ref={view}>
      {children}
      {errorMsg && (
        <Typography.Label color={Colors.Red} mt={rpx(8)} role="alert">
          {errorMsg}
        </Typography.Label>
      )}
      <Animated.View pointerEvents="none" style={[styles.glow, glowStyle]} />
    </RowContainer>
  );
};

const styles = StyleSheet.create({
  glow: {
    ...StyleSheet.absoluteFill,
    borderWidth: 2,
    borderColor: Colors.Purple,
    backgroundColor: Colors.ThroughPurple,
  },
});
