import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, Text, type ViewStyle } from 'react-native';
import { TouchableOnce } from '@/components/buttons/TouchableOnce';
import { useSellerApplicationStyles } from './useSellerApplicationStyles';

interface BottomActionButtonProps {
  text: string;
  loading?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Shown after the text. */
  children?: ReactNode;
}

export const BottomActionButton = ({
  text,
  loading,
  disabled,
  onPress,
  style,
  children,
}: BottomActionButtonProps) => {
  const styles = useSellerApplicationStyles();
  return (
    <TouchableOnce
      disabled={disabled}
      onPress={onPress}
      style={[styles.bottomAction, disabled && styles.bottomActionDisabled, style]}
    >
      {loading && <ActivityIndicator size="small" color="#000" style={{ marginRight: 4 }} />}
      <Text style={[styles.bottomActionText, disabled && styles.bottomActionTextDisabled]}>{text}</Text>
      {children}
    </TouchableOnce>
  );
};
