import { BlurView } from 'expo-blur';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { type PriceKnowledge, usePressAsRead } from './button/usePressAsRead';

export interface ActionButtonProps extends Pick<PriceKnowledge, 'hasLeapt'> {
  role?: 'button' | 'menuitem';
  text?: string;
  /** A circle instead of a pill. */
  iconOnly?: boolean;
  /** The opacity while pressed. With 1, the button doesn't fade. */
  activeTouchOpacity?: number;
  disabled?: boolean;
  onPress?: () => void;
  onLongPress?: () => void;
  style?: StyleProp<ViewStyle>;
  animatedStyle?: StyleProp<AnimatedStyle<ViewStyle>>;
  children?: ReactNode;
}

export const kActionButtonSize = 50;

/** A dark, translucent button of the show room. Without a press handler it is only the background of its children. */
export const ActionButton = ({
  role = 'button',
  text,
  hasLeapt,
  iconOnly,
  activeTouchOpacity,
  disabled,
  onPress,
  onLongPress,
  style,
  animatedStyle,
  children,
}: ActionButtonProps) => {
  const press = usePressAsRead(text, { onPress, onLongPress }, { hasLeapt });
  const face = (
    <BlurView tint="dark" intensity={90} style={styles.face}>
      <View style={[StyleSheet.absoluteFill, styles.shade]} />
      {children ?? (
        <Typography.Text bold size={16} lineHeight={22} color={Colors.White}>
          {text}
        </Typography.Text>
      )}
    </BlurView>
  );
  return (
    <Animated.View style={[styles.pill, iconOnly && styles.circle, style, animatedStyle]}>
      {onPress || onLongPress ? (
        <TouchableOpacity
          accessibilityRole={role}
          activeOpacity={activeTouchOpacity}
          disabled={disabled}
          {...press}
        >
          {face}
        </TouchableOpacity>
      ) : (
        face
      )}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  pill: { height: kActionButtonSize },
  circle: { width: kActionButtonSize },
  face: {
    height: kActionButtonSize,
    borderRadius: kActionButtonSize / 2,
    overflow: 'hidden',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Browsers paint positioned elements over unpositioned text and icons.
  shade: { zIndex: -1, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
