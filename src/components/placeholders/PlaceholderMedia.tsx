import type { StyleProp, ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { PlaceholderShape } from './PlaceholderShape';

interface PlaceholderMediaProps {
  isRound?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const PlaceholderMedia = ({ isRound = false, style }: PlaceholderMediaProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <PlaceholderShape
      style={[{ width: rpx(40), height: rpx(40), borderRadius: isRound ? 1000 : rpx(4) }, style]}
    />
  );
};
