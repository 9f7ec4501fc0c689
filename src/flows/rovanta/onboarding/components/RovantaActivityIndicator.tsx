import { useEffect } from 'react';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { PageTexts } from './PageTexts';

const CirclingArrows = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: Colors.LightPurple,
  shapes: (color) => (
    <LinePath
      d="M20.4 10.5A8.5 8.5 0 0 0 4.6 7.8M4.3 3.8l.3 4 4-.3M3.6 13.5a8.5 8.5 0 0 0 15.8 2.7M19.7 20.2l-.3-4-4 .3"
      color={color}
      width={1.3}
    />
  ),
});

export const RovantaActivityIndicator = (texts: { title?: string; message?: string }) => {
  const { rpx } = useResponsiveContext();
  const degrees = useSharedValue(0);
  useEffect(() => {
    degrees.value = withRepeat(withTiming(-360, { duration: 1500, easing: Easing.linear }), -1);
    return () => cancelAnimation(degrees);
  }, [degrees]);
  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${degrees.value}deg` }] }));
  return (
    <Center style={{ flexGrow: 1 }}>
      <Animated.View style={turning}>
        <CirclingArrows size={rpx(96)} />
      </Animated.View>
      <PageTexts {...texts} />
    </Center>
  );
};
