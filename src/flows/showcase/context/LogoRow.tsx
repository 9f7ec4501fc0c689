import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { NewAppLogo } from '@/components/avatars/NewAppLogo';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

interface LogoRowProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const LogoRow = ({ onPress, style }: LogoRowProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <Pressable role="link" onPress={onPress} style={style}>
      <NewAppLogo height={rpx(21)} theme="darkDefault" />
    </Pressable>
  );
};
