import { StyleSheet, TouchableOpacity } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';

interface VariantButtonProps {
  title: string;
  mode: 'normal' | 'selected';
  disabled?: boolean;
  onPress?: () => void;
}

const DISABLED = '#9498A2';

export const VariantButton = ({ title, mode, disabled, onPress }: VariantButtonProps) => {
  const { rpx } = useResponsiveContext();
  const { primaryDarkColor } = useTheme().colors;
  const color = disabled ? DISABLED : primaryDarkColor;
  const isSelected = mode === 'selected';
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isSelected}
      disabled={disabled}
      onPress={onPress}
      style={[
        styles.pill,
        { height: rpx(30), borderRadius: rpx(6), paddingHorizontal: rpx(20), borderColor: color },
        isSelected && { backgroundColor: color },
      ]}
    >
      <Typography.Text bold size={rpx(11)} lineHeight={rpx(15)} color={isSelected ? Colors.White : color}>
        {title}
      </Typography.Text>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({ pill: { borderWidth: 2, justifyContent: 'center' } });
