import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { kProductNameLineHeight, kProductNameVerticalPadding } from './useProductNameHeight';

export const ListingName = ({ children, style }: { children?: ReactNode; style?: StyleProp<TextStyle> }) => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.Text
      bold
      size={rpx(9)}
      lineHeight={rpx(kProductNameLineHeight)}
      color={Colors.Black}
      align="left"
      numberOfLines={2}
      ellipsizeMode="tail"
      marginVertical={rpx(kProductNameVerticalPadding)}
      marginHorizontal={rpx(5)}
      style={[{ alignSelf: 'flex-start' }, style]}
    >
      {children}
    </Typography.Text>
  );
};
