import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { FontFamily } from '@/components/look/FontFamily';
import { useTheme } from '@/components/look/useTheme';
import { usePersistFn } from '@/services/async/usePersistFn';

const FIRST = 5;

const Figure = ({ text, isLeaving }: { text: string; isLeaving: boolean }) => {
  const { rpx } = useResponsiveContext();
  const { primaryLightColor } = useTheme().colors;
  /** 0 before the figure appears, 1 while it is shown, 2 once it has disappeared. */
  const stage = useSharedValue(0);
  useEffect(() => {
    stage.value = withTiming(isLeaving ? 2 : 1);
  }, [isLeaving, stage]);
  const motion = useAnimatedStyle(() => ({
    opacity: interpolate(stage.value, [0, 1, 2], [0, 1, 0]),
    transform: [{ scale: interpolate(stage.value, [0, 1, 2], [0.5, 1, 2]) }],
  }));
  return (
    <Animated.Text
      aria-hidden={isLeaving}
      style={[
        styles.figure,
        { color: primaryLightColor, fontSize: rpx(86), lineHeight: rpx(90), marginTop: rpx(-45) },
        motion,
      ]}
    >
      {text}
    </Animated.Text>
  );
};

const Countdown = ({ onComplete }: { onComplete: () => void }) => {
  const [count, setCount] = useState(FIRST);
  const opacity = useSharedValue(0);
  const complete = usePersistFn(onComplete);
  useEffect(() => {
    opacity.value = withTiming(1);
  }, [opacity]);
  useEffect(() => {
    const timer = setTimeout(() => {
      if (count > 0) return setCount(count - 1);
      opacity.value = withTiming(0, { duration: 300 }, (isFinished) => {
        // False if the host left before the end: then the show must not start.
        if (isFinished) scheduleOnRN(complete);
      });
    }, 1000);
    return () => clearTimeout(timer);
  }, [count, opacity, complete]);
  const layer = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return (
    <Animated.View style={[styles.layer, layer]} role="timer" aria-live="assertive">
      <View style={StyleSheet.absoluteFill}>
        {[count + 1, count]
          .filter((figure) => figure <= FIRST)
          .map((figure) => (
            <Figure key={figure} text={figure ? String(figure) : 'GO'} isLeaving={figure !== count} />
          ))}
      </View>
    </Animated.View>
  );
};

interface FullScreenCountdownViewProps {
  show: boolean;
  onComplete: () => void;
}

/** 5, 4, 3, 2, 1, GO, over everything. */
export const FullScreenCountdownView = ({ show, onComplete }: FullScreenCountdownViewProps) =>
  show ? <Countdown onComplete={onComplete} /> : null;

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  figure: {
    position: 'absolute',
    top: '50%',
    width: '100%',
    textAlign: 'center',
    fontFamily: FontFamily.Medium,
  },
});
