import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { NewAppLogo } from '@/components/avatars/NewAppLogo';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

interface LogoRowProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const LogoRow = ({ onPress, style }: LogoRowProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity role="link" onPress={onPress} style={style}>
      <NewAppLogo height={rpx(21)} theme="darkDefault" />
    </TouchableOpacity>
  );
};
