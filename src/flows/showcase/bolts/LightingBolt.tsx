import { memo, useEffect } from 'react';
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
import { Image } from '@/components/images/Image';
import {
  type BoltLook,
  boltBox,
  DRIFT,
  FADE,
  type LightingBoltProps,
  REST,
  RISE,
  useBoltFlight,
} from './boltFlight';

const stages = [0, 1, 2, 3];

/** A bolt that springs up, drifts away, rests and fades. */
const LightingBolt = memo(({ lightingBoltUrls, onFinish }: LightingBoltProps) => {
  const { place, looks, source } = useBoltFlight(lightingBoltUrls);
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.value = withSequence(
      withSpring(1, RISE.spring),
      withTiming(2, { duration: DRIFT, easing: Easing.out(Easing.linear) }),
      withDelay(
        REST,
        withTiming(3, { duration: FADE }, (isOver) => {
          if (isOver) scheduleOnRN(onFinish);
        }),
      ),
    );
  }, [progress, onFinish]);
  const flight = useAnimatedStyle(() => {
    const at = (name: keyof BoltLook) =>
      interpolate(
        progress.value,
        stages,
        looks.map((look) => look[name]),
      );
    return {
      opacity: at('presence'),
      transform: [
        { translateX: at('x') },
        { translateY: at('y') },
        { scale: at('presence') },
        { rotate: `${at('turn')}deg` },
      ],
    };
  });
  return (
    <Animated.View style={[boltBox, place, flight]}>
      <Image source={source} contentFit="contain" style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
});
export default LightingBolt;
