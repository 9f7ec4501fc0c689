import { StyleSheet, TouchableOpacity } from 'react-native';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { Colors } from '@/components/look/Colors';
import { SafeHaptics } from '@/components/switches/SafeHaptics';

interface SpinButtonProps {
  width: number;
  disabled?: boolean;
  onPress: () => void;
  color?: string;
}

const iconOf = (d: string) =>
  drawIcon({ grid: [24, 24], size: [20, 20], shapes: (color) => <LinePath d={d} color={color} width={2} /> });
const MinusIcon = iconOf('M6 12h12');
const PlusIcon = iconOf('M6 12h12M12 6v12');

const spinButton =
  (label: string, Icon: typeof MinusIcon) =>
  ({ width, disabled, onPress, color = Colors.Gray1 }: SpinButtonProps) => (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disabled}
      onPress={() => {
        SafeHaptics.selection();
        onPress();
      }}
      style={[styles.button, { width, opacity: disabled ? 0.5 : 1 }]}
    >
      <Icon fill={color} />
    </TouchableOpacity>
  );

export const DecreaseButton = spinButton('Less', MinusIcon);
export const IncreaseButton = spinButton('More', PlusIcon);

const styles = StyleSheet.create({
  button: { height: '100%', alignItems: 'center', justifyContent: 'center' },
});
