import type { StyleProp, TextStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';

interface BadgeTextProps {
  style?: StyleProp<TextStyle>;
  children: string;
}

export const BadgeText = ({ style, children }: BadgeTextProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.Text bold size={rpx(10)} lineHeight={rpx(12)} textTransform="uppercase" style={style}>
      {children}
    </Typography.Text>
  );
};
