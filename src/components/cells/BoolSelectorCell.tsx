import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { OnSwitchIndicator } from './OnSwitchIndicator';
import { SelectorCell } from './SelectorCell';

interface BoolSelectorCellProps {
  title?: string;
  value: boolean;
  onChange?: (value: boolean) => void;
  disabled?: boolean;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export const BoolSelectorCell = memo(
  ({ title, value, onChange, disabled, color, style }: BoolSelectorCellProps) => (
    <SelectorCell
      accessibilityRole="checkbox"
      aria-checked={value}
      value={title}
      icon={<OnSwitchIndicator value={value} color={color} />}
      readonly={disabled}
      onPress={() => onChange?.(!value)}
      style={style}
    />
  ),
);
