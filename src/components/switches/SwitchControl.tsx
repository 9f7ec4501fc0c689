import { LinearGradient } from 'expo-linear-gradient';
import { memo, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { dropShadow } from '@/components/layout/dropShadow';
import { isWeb } from '@/services/environment';
import { SafeHaptics } from './SafeHaptics';
import { type SwitchSize, switchGeometry, switchSizes } from './switchGeometry';
import { colorValueToColorStops, kDefaultSwitchTheme, type SwitchTheme, switchThemes } from './switchThemes';

interface SwitchControlProps {
  on: boolean;
  onChange?: (on: boolean) => unknown;
  size?: keyof typeof switchSizes | SwitchSize;
  theme?: keyof typeof switchThemes | SwitchTheme;
  rounded?: boolean;
  borderless?: boolean;
  style?: StyleProp<ViewStyle>;
  'aria-label': string;
}

const slide = { duration: 150, easing: Easing.linear };

/**
 * The parent component holds the value. A tap moves the thumb immediately, and calls `onChange` with the new value. If
 * `on` is still the same when `onChange`, or the promise that it returned, has finished, the thumb moves back.
 */
export const SwitchControl = memo(
  ({
    on,
    onChange,
    size = 'large',
    theme = kDefaultSwitchTheme,
    rounded = false,
    borderless = false,
    style,
    'aria-label': label,
  }: SwitchControlProps) => {
    const sizes = typeof size === 'string' ? switchSizes[size] : size;
    const colors = typeof theme === 'string' ? switchThemes[theme] : theme;
    const { trackWidth, trackHeight, offOffset, onOffset, trackRadius, thumbRadius } = switchGeometry(
      sizes,
      rounded,
    );
    const ownOffset = on ? onOffset : offOffset;
    const otherOffset = on ? offOffset : onOffset;

    const offset = useSharedValue(ownOffset);
    const [finishedTaps, setFinishedTaps] = useState(0);
    // biome-ignore lint/correctness/useExhaustiveDependencies: `finishedTaps` moves the thumb back
    useEffect(() => {
      offset.value = withTiming(ownOffset, slide);
    }, [offset, ownOffset, finishedTaps]);

    const requestChange = async () => {
      SafeHaptics.selection();
      await onChange?.(!on);
      setFinishedTaps((count) => count + 1);
    };
    const flip = () => {
      'worklet';
      scheduleOnRN(requestChange);
      offset.value = withTiming(otherOffset, slide);
    };
    const tap = Gesture.Tap().withTestId('switch').onStart(flip);

    const travel = [offOffset, onOffset];
    const borderColors = [
      ...colorValueToColorStops(on ? colors.activeBorderColor : colors.inactiveBorderColor),
    ];
    const thumbColors = [colors.inactiveThumbColor, colors.activeThumbColor];
    const borderStyle = useAnimatedStyle(() =>
      borderless ? {} : { borderColor: interpolateColor(offset.value, travel, borderColors) },
    );
    const fillStyle = useAnimatedStyle(() => ({
      transform: [{ translateX: interpolate(offset.value, travel, [-trackWidth, 0]) }],
    }));
    const thumbStyle = useAnimatedStyle(() => ({
      backgroundColor: interpolateColor(offset.value, travel, thumbColors),
      transform: [{ translateX: offset.value }],
    }));

    const { trackGradientDirection = 'horizontal' } = colors;
    const gradientEnd = trackGradientDirection === 'horizontal' ? { x: 1, y: 0 } : { x: 0, y: 1 };
    const half = { width: trackWidth, height: trackHeight };
    return (
      <View style={[styles.wrapper, style]}>
        <GestureDetector gesture={tap}>
          <Animated.View
            role="switch"
            aria-label={label}
            aria-checked={on}
            accessible
            onAccessibilityTap={flip}
            tabIndex={isWeb ? 0 : undefined}
            style={[styles.track, half, { borderRadius: trackRadius }, borderStyle]}
          >
            <Animated.View style={[styles.fills, fillStyle]}>
              {[colors.activeTrackColor, colors.inactiveTrackColor].map((fill, index) => (
                <LinearGradient
                  key={index === 0 ? 'on' : 'off'}
                  colors={colorValueToColorStops(fill)}
                  start={{ x: 0, y: 0 }}
                  end={gradientEnd}
                  style={half}
                />
              ))}
            </Animated.View>
            <Animated.View
              style={[
                {
                  width: sizes.thumb,
                  height: sizes.thumb,
                  borderRadius: thumbRadius,
                  marginVertical: sizes.margin,
                },
                dropShadow(0, 5, 15, 'rgba(0, 0, 0, 0.15)'),
                thumbStyle,
              ]}
            />
          </Animated.View>
        </GestureDetector>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  wrapper: { overflow: 'hidden' },
  track: { overflow: 'hidden', borderWidth: 1, borderStyle: 'solid' },
  fills: { position: 'absolute', top: 0, left: 0, flexDirection: 'row' },
});
