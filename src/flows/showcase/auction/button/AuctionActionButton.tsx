import { LinearGradient } from 'expo-linear-gradient';
import { memo, type Ref } from 'react';
import {
  ActivityIndicator,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type View,
  type ViewStyle,
} from 'react-native';
import Animated, { type AnimatedStyle, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { AuctionButtonCaret, type CaretDirection } from './AuctionButtonCaret';
import { useAuctionLinearGradient } from './useAuctionLinearGradient';
import { type PriceKnowledge, usePressAsRead } from './usePressAsRead';

export interface AuctionActionButtonProps extends PriceKnowledge {
  text: string;
  /** What a press acts on. It can change under a finger while the text stays: two products can cost the same. */
  subject?: string;
  /**
   * The elapsed share of the time, from 0 to 1. The more has elapsed, the smaller is the coloured part of the button.
   */
  rest?: Readonly<SharedValue<number>>;
  /** Background colour of the elapsed part. */
  restBgColor?: Readonly<SharedValue<string>>;
  height?: number;
  style?: StyleProp<ViewStyle>;
  animatedStyle?: StyleProp<AnimatedStyle<ViewStyle>>;
  disabled?: boolean;
  /** Not dimmed when disabled, because its text is a message to the user. */
  isNotice?: boolean;
  loading?: boolean;
  hideTextWhenLoading?: boolean;
  /** Smaller text and less padding, for narrow places. */
  isSmall?: boolean;
  caret?: CaretDirection;
  noRestWhenDisabled?: boolean;
  onPress?: () => void;
  onLongPress?: () => void;
  onCaretPress?: () => void;
  onPressWhenDisabled?: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  ref?: Ref<View>;
}

const DIMMED = 0.3;

/** The button of every auction screen. With `rest`, it also shows the remaining time, without re-rendering. */
export const AuctionActionButton = memo(
  ({
    text,
    subject,
    isOwnPrice,
    hasLeapt,
    rest,
    restBgColor,
    height = 50,
    style,
    animatedStyle,
    disabled = false,
    isNotice = false,
    loading = false,
    hideTextWhenLoading,
    isSmall = false,
    caret,
    noRestWhenDisabled,
    onPress,
    onLongPress,
    onCaretPress,
    onPressWhenDisabled,
    onLayout,
    ref,
  }: AuctionActionButtonProps) => {
    const { rpx } = useResponsiveContext();
    const gradient = useAuctionLinearGradient();
    const padding = rpx(isSmall ? 6 : 16);
    const isPlain = disabled && noRestWhenDisabled;
    const isDim = disabled && !isNotice;
    const face = useAnimatedStyle(() => ({ backgroundColor: restBgColor?.value ?? 'rgba(0, 0, 0, 0.5)' }));
    const bar = useAnimatedStyle(() => ({ transform: [{ scaleX: 1 - (rest?.value ?? 0) }] }));
    const label = useAnimatedStyle(() => ({
      opacity: isDim || (!isPlain && rest?.value === 1) ? DIMMED : 1,
    }));
    const handleTouch = () => {
      if (disabled) onPressWhenDisabled?.();
      return false;
    };
    const press = usePressAsRead(`${subject} ${text}`, { onPress, onLongPress }, { isOwnPrice, hasLeapt });
    return (
      <Animated.View
        ref={ref}
        onLayout={onLayout}
        onStartShouldSetResponderCapture={handleTouch}
        style={[
          styles.button,
          { height, borderRadius: height / 2, opacity: isDim ? 0.5 : 1 },
          style,
          animatedStyle,
        ]}
      >
        <TouchableOpacity accessibilityRole="button" disabled={disabled} {...press} style={{ height }}>
          <Animated.View style={[StyleSheet.absoluteFill, face]} />
          {!isPlain && (
            <Animated.View style={[StyleSheet.absoluteFill, styles.bar, bar]}>
              <LinearGradient {...gradient} style={StyleSheet.absoluteFill} />
            </Animated.View>
          )}
          <Animated.View
            style={[styles.content, { paddingLeft: padding, paddingRight: caret ? height : padding }]}
          >
            {loading && <ActivityIndicator color={Colors.White} />}
            {!(loading && hideTextWhenLoading) && (
              <Animated.Text
                numberOfLines={1}
                adjustsFontSizeToFit
                style={[
                  styles.label,
                  { fontSize: rpx(isSmall ? 13 : 16), marginLeft: rpx(isSmall ? 0 : 4) },
                  label,
                ]}
              >
                {text}
              </Animated.Text>
            )}
          </Animated.View>
        </TouchableOpacity>
        {!isPlain && <AuctionButtonCaret direction={caret} size={height} onPress={onCaretPress} />}
      </Animated.View>
    );
  },
);

const styles = StyleSheet.create({
  button: { overflow: 'hidden' },
  bar: { transformOrigin: 'right' },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1, color: Colors.White, fontFamily: FontFamily.Bold, textAlign: 'center' },
});
