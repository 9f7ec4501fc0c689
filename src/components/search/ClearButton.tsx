import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { ClearIcon } from '@/components/icons/ClearIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

interface ClearButtonProps {
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const ClearButton = ({ onPress, disabled, style }: ClearButtonProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label="Clear"
      hitSlop={10}
      onPress={onPress}
      disabled={disabled}
      style={[disabled && { opacity: 0.5 }, style]}
    >
      <ClearIcon size={rpx(22)} />
    </TouchableOpacity>
  );
};
