import { useNavigation } from '@react-navigation/native';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';

interface WiredSearchCloseButtonProps {
  iconSize?: number;
  style?: StyleProp<ViewStyle>;
}

export const WiredSearchCloseButton = ({ iconSize, style }: WiredSearchCloseButtonProps) => {
  const { rpx } = useResponsiveContext();
  const navigation = useNavigation();
  const fill = useIsDarkMode() ? Colors.Lime : '#000';
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label="Close"
      onPress={() => navigation.goBack()}
      style={[{ padding: rpx(10) }, style]}
    >
      <CloseIcon size={iconSize ?? rpx(30)} fill={fill} />
    </TouchableOpacity>
  );
};
