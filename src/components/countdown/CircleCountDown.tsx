import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import Svg, { Circle, Defs, LinearGradient, RadialGradient, Stop } from 'react-native-svg';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useUniqueSvgElementId } from '@/components/layout/useUniqueSvgElementId';
import {
  CircleCountdownContainer,
  type CircleCountdownContainerProps,
  DEFAULT_CIRCLE_WIDTH,
} from './CircleCountdownContainer';
import type { CountDownTimerSettings } from './countDownTimerSettings';
import { getDuration } from './getDuration';
import { InnerRingView, type InnerRingViewProps } from './InnerRingView';
import { lessThanXSecondsRemaining } from './lessThanXSecondsRemaining';
import { useRemainingTime } from './useRemainingTime';

interface CircleCountDownProps extends Omit<CircleCountdownContainerProps, 'children'> {
  timerSettings: CountDownTimerSettings;
  remainingTimeInSeconds: SharedValue<number>;
  mode?: InnerRingViewProps['mode'];
  /** For the drawing of the ring. */
  style?: StyleProp<ViewStyle>;
}

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** A ring that empties clockwise as the time runs out. */
export const CircleCountDown = ({
  timerSettings: { durationInSeconds, countdownThresholdInSeconds },
  remainingTimeInSeconds,
  mode,
  style,
  size,
  innerRingView,
  ...backdrop
}: CircleCountDownProps) => {
  const { rpx } = useResponsiveContext();
  const [lastSecondsId, lastSecondsPaint] = useUniqueSvgElementId();
  const [limeId, limePaint] = useUniqueSvgElementId();
  const duration = getDuration(Math.max(useRemainingTime(remainingTimeInSeconds), 0));

  const { padding = 0, borderWidth = 0, circleWidth } = backdrop;
  const side = size ?? rpx(50);
  const trackWidth = circleWidth || DEFAULT_CIRCLE_WIDTH;
  const radius = side / 2 - padding - borderWidth - trackWidth / 2;
  const circumference = 2 * Math.PI * radius;
  const arc = useAnimatedProps(() => {
    const left = remainingTimeInSeconds.get();
    const whole = left <= countdownThresholdInSeconds ? countdownThresholdInSeconds : durationInSeconds;
    const isOver = !durationInSeconds || !whole || !(left > 0) || left === Number.POSITIVE_INFINITY;
    return { strokeDashoffset: (1 - (isOver ? 0 : left / whole)) * circumference };
  });

  return (
    <CircleCountdownContainer
      {...backdrop}
      size={side}
      innerRingView={innerRingView ?? <InnerRingView duration={duration} mode={mode} />}
    >
      <Svg
        width={side}
        height={side}
        viewBox={`0 0 ${side} ${side}`}
        fill="none"
        style={[styles.ring, style]}
      >
        <Defs>
          <LinearGradient id={lastSecondsId}>
            <Stop offset="0%" stopColor="#FC3440" />
            <Stop offset="100%" stopColor="#E462EB" />
          </LinearGradient>
          <RadialGradient id={limeId} cx="50%" cy="50%" r="50%" fx="50%" fy="50%">
            <Stop offset="0%" stopColor="#EEF5DD" stopOpacity={0} />
            <Stop offset="33.33%" stopColor="#C7F009" />
            <Stop offset="66.66%" stopColor="#86F702" />
            <Stop offset="100%" stopColor="#7DFA00" />
          </RadialGradient>
        </Defs>
        <AnimatedCircle
          cx={side / 2}
          cy={side / 2}
          r={radius}
          strokeWidth={trackWidth / 2}
          strokeLinecap="round"
          strokeDasharray={circumference}
          stroke={lessThanXSecondsRemaining({ duration }) ? lastSecondsPaint : limePaint}
          animatedProps={arc}
        />
      </Svg>
    </CircleCountdownContainer>
  );
};

const styles = StyleSheet.create({ ring: { position: 'absolute', transform: [{ rotate: '-90deg' }] } });
