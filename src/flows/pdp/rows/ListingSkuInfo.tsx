import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { RowContainer } from '@/components/layout/RowContainer';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

export const ListingSkuInfo = memo(({ sku = '', style }: { sku?: string; style?: StyleProp<ViewStyle> }) => {
  const { rpx } = useResponsiveContext();
  return (
    <RowContainer style={style}>
      <Typography.Text size={rpx(12)} color={Colors.Gray7}>
        SKU {sku}
      </Typography.Text>
    </RowContainer>
  );
});
