import {
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { bareField } from '@/components/forms/bareField';
import { useCountText } from '@/components/forms/useCountText';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { SafeHaptics } from '@/components/switches/SafeHaptics';

interface StepperProps {
  current: number;
  min: number;
  max: number;
  disabled?: boolean;
  /** Called with 0 while the field is empty, even if that is below `min`, so that the user can type a new number. */
  onChange: (value: number) => void;
  label: string;
  style?: StyleProp<ViewStyle>;
}

export const Stepper = ({ current, min, max, disabled, onChange, label, style }: StepperProps) => {
  const { rpx } = useResponsiveContext();
  const text = useCountText({ current, min, max, onChange });
  const step = (sign: '-' | '+', isOff: boolean) => (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={sign === '-' ? `Less ${label}` : `More ${label}`}
      disabled={isOff}
      onPress={() => {
        SafeHaptics.selection();
        onChange(sign === '-' ? current - 1 : current + 1);
      }}
      style={[styles.step, { width: rpx(44) }]}
    >
      <Text
        allowFontScaling={false}
        style={{ fontSize: rpx(28), lineHeight: rpx(34), color: isOff ? Colors.Gray5 : Colors.Black }}
      >
        {sign === '-' ? '−' : '+'}
      </Text>
    </TouchableOpacity>
  );
  return (
    <View style={[styles.row, { height: rpx(44), borderRadius: rpx(8) }, style]}>
      {step('-', disabled || current <= min)}
      <TextInput
        aria-label={label}
        keyboardType="number-pad"
        inputMode="numeric"
        editable={!disabled}
        {...text}
        style={[
          bareField,
          styles.field,
          { fontSize: rpx(14), color: disabled ? Colors.Gray3 : Colors.Black },
        ]}
      />
      {step('+', disabled || current >= max)}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderWidth: 1, borderColor: Colors.Gray10 },
  step: { alignItems: 'center', justifyContent: 'center' },
  field: { flex: 1, minWidth: 0, padding: 0, textAlign: 'center', fontFamily: FontFamily.Medium },
});
