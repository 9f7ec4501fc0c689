import { useIsFocused } from '@react-navigation/native';
import { memo, useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { GiftBoxIcon } from '@/components/icons/GiftBoxIcon';
import { Center } from '@/components/layout/Center';
import { Colors } from '@/components/look/Colors';

const SIZE = 44;

/** A wave that is repeated all the time, to draw attention to the button. */
const Ripple = () => {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.value = withRepeat(withTiming(1, { duration: 1033, easing: Easing.linear }), -1);
  }, [progress]);
  const wave = useAnimatedStyle(() => ({
    opacity: interpolate(progress.value, [0, 0.1, 0.8, 1], [0, 1, 1, 0]),
    transform: [{ scale: interpolate(progress.value, [0, 1], [0.1, 1]) }],
  }));
  return <Animated.View pointerEvents="none" style={[styles.ripple, wave]} />;
};

interface GiftingButtonProps {
  highlight: boolean;
  onSendGift: () => Promise<unknown>;
}

export const GiftingButton = memo(({ highlight, onSendGift }: GiftingButtonProps) => {
  const { loading, onPromise } = useOnPromise(onSendGift);
  const isFocused = useIsFocused();
  return (
    <View>
      {highlight && isFocused && <Ripple />}
      <Center.Touchable
        accessibilityRole="button"
        aria-label="Send as a gift"
        onPress={() => onPromise()}
        style={styles.button}
      >
        {loading ? <ActivityIndicator size="small" color={Colors.Black} /> : <GiftBoxIcon />}
      </Center.Touchable>
    </View>
  );
});

const styles = StyleSheet.create({
  button: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: Colors.White,
    boxShadow: '0px 2px 10px rgba(0, 0, 0, 0.18)',
  },
  ripple: {
    position: 'absolute',
    top: -SIZE / 2,
    left: -SIZE / 2,
    width: 2 * SIZE,
    height: 2 * SIZE,
    borderRadius: SIZE,
    backgroundColor: 'rgba(121, 76, 245, 0.35)',
  },
});
