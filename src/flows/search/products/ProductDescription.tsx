/*
 * Shows a product's description in small, muted text with a colour for each theme. It takes up at
 * most two lines, and longer text is cut off with an ellipsis at the end.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';

interface ProductDescriptionProps {
  children: string;
  style?: StyleProp<TextStyle>;
}

export const ProductDescription = ({ children, style }: ProductDescriptionProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.Label
      semiBold
      numberOfLines={2}
      ellipsizeMode="tail"
      mt={rpx(8)}
      size={rpx(11)}
      lineHeight={rpx(14)}
      color={{ dark: 'rgba(255, 255, 255, 0.5)', light: '#595959' }}
      style={style}
    >
      {children}
    </Typography.Label>
  );
};
