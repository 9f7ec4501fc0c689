import Animated, { type DerivedValue, useAnimatedProps } from 'react-native-reanimated';
import { Circle } from 'react-native-svg';

interface ProgressRingProps {
  center: number;
  radius: number;
  stroke: string;
  strokeWidth: number;
  /** Empty at 0, and full from 1 on. */
  progress: DerivedValue<number>;
}

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** An arc for use inside an `Svg`. It grows clockwise from the top. */
export const ProgressRing = ({ center, radius, progress, ...line }: ProgressRingProps) => {
  const circumference = 2 * Math.PI * radius;
  const arc = useAnimatedProps(() => ({
    strokeDashoffset: (1 - Math.min(progress.get(), 1)) * circumference,
  }));
  return (
    <AnimatedCircle
      {...line}
      cx={center}
      cy={center}
      r={radius}
      fill="none"
      strokeLinecap="round"
      strokeDasharray={[circumference, circumference]}
      transform={`rotate(-90 ${center} ${center})`}
      animatedProps={arc}
    />
  );
};
