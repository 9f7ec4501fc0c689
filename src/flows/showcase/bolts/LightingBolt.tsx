import { Image } from 'expo-image';
import { memo, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useParentLayout } from '@/components/layout/useParentLayout';
import { planFlight } from './planFlight';

const builtIn = require('@assets/shows/bolt.png');

interface LightingBoltProps {
  lightingBoltUrls?: string[];
  onFinish: () => void;
}

const stages = [0, 1, 2, 3];

/** Springs up, drifts away, rests and fades. */
const LightingBolt = memo(({ lightingBoltUrls = [], onFinish }: LightingBoltProps) => {
  const { width = 0, height = 0 } = useParentLayout() ?? {};
  const [{ right, bottom, x, y, turn, source }] = useState(() => ({
    ...planFlight(width, height),
    source: lightingBoltUrls[Math.floor(Math.random() * lightingBoltUrls.length)] ?? builtIn,
  }));
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.value = withSequence(
      withSpring(1, { damping: 80, stiffness: 500, energyThreshold: 0.001 }),
      withTiming(2, { duration: 500, easing: Easing.out(Easing.linear) }),
      withDelay(
        1000,
        withTiming(3, { duration: 1000 }, (isOver) => {
          if (isOver) scheduleOnRN(onFinish);
        }),
      ),
    );
  }, [progress, onFinish]);
  const flight = useAnimatedStyle(() => {
    const at = (values: number[]) => interpolate(progress.value, stages, values);
    return {
      opacity: at([0, 1, 0.5, 0]),
      transform: [
        { translateX: at(x) },
        { translateY: at(y) },
        { scale: at([0, 1, 0.5, 0]) },
        { rotate: `${at(turn)}deg` },
      ],
    };
  });
  return (
    <Animated.View style={[styles.bolt, { right, bottom }, flight]}>
      <Image source={source} contentFit="contain" style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
});
export default LightingBolt;

const styles = StyleSheet.create({ bolt: { position: 'absolute', width: 135, height: 207 } });
