import { memo, useState } from 'react';
import {
  Platform,
  type StyleProp,
  StyleSheet,
  TextInput,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useCountText } from '@/components/forms/useCountText';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { SafeHaptics } from '@/components/switches/SafeHaptics';

interface CircleButtonStepperProps {
  current: number;
  min: number;
  max: number;
  /** Called with 0 for an empty field, even if `min` is higher. The caller must reject values below `min` itself. */
  onChange: (value: number) => void;
  style?: StyleProp<ViewStyle>;
}

export const CircleButtonStepper = memo(
  ({ current, min, max, onChange, style }: CircleButtonStepperProps) => {
    const { rpx } = useResponsiveContext();
    const text = useCountText({ current, min, max, onChange });
    const { length } = text.value;
    // In browsers the field never gets narrower again, or the minus button would move away from the user's finger.
    const [room, setRoom] = useState(Math.min(3, String(max).length));
    if (length > room) setRoom(length);
    const look = {
      marginHorizontal: rpx(8),
      minWidth: rpx(30),
      // Browsers don't fit a field to its text, so its width is calculated from the number of digits.
      maxWidth: Platform.OS === 'web' ? rpx(Math.min(108, Math.max(40, 18 * room))) : undefined,
      height: rpx(44),
      fontSize: rpx(28),
      lineHeight: rpx(32),
    };
    return (
      <View style={[styles.row, style]}>
        <StepButton sign="minus" disabled={current <= min} onPress={() => onChange(current - 1)} />
        <TextInput aria-label="Quantity" keyboardType="number-pad" {...text} style={[styles.field, look]} />
        <StepButton sign="plus" disabled={current >= max} onPress={() => onChange(current + 1)} />
      </View>
    );
  },
);

const signs = { minus: 'M7.5 12.5h10', plus: 'M7.5 12.5h10M12.5 7.5v10' };

interface StepButtonProps {
  sign: keyof typeof signs;
  disabled: boolean;
  onPress: () => void;
}

const StepButton = ({ sign, disabled, onPress }: StepButtonProps) => {
  const { rpx } = useResponsiveContext();
  const color = disabled ? '#9b9b9b' : Colors.Black;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={sign === 'minus' ? 'Less' : 'More'}
      disabled={disabled}
      hitSlop={10}
      onPress={() => {
        SafeHaptics.selection();
        onPress();
      }}
      style={styles.step}
    >
      <Svg width={rpx(25)} height={rpx(25)} viewBox="0 0 25 25" fill="none">
        <Path d="M12.5 1.5a11 11 0 1 1 0 22 11 11 0 0 1 0-22Z" stroke={color} strokeWidth={1.6} />
        <Path d={signs[sign]} stroke={color} strokeWidth={1.8} strokeLinecap="round" />
      </Svg>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  field: {
    padding: 0,
    textAlign: 'center',
    textAlignVertical: 'center',
    fontFamily: 'Montserrat-Medium',
    color: '#000',
  },
  step: { width: 25, height: 24, backgroundColor: '#fff', alignItems: 'center', justifyContent: 'center' },
});
