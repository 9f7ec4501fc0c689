import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { Listing } from '@/domain/listing/Listing';

interface ListingSupplierInfoProps {
  listing: Pick<Listing, 'dropshipDetails'>;
  style?: StyleProp<ViewStyle>;
}

export const ListingSupplierInfo = memo(({ listing, style }: ListingSupplierInfoProps) => {
  const { rpx } = useResponsiveContext();
  const { supplierName } = listing.dropshipDetails ?? {};
  if (supplierName == null) return null;
  return (
    <View style={style}>
      <Typography.Text size={rpx(12)} color={Colors.Gray7}>
        Brand Partner: {supplierName}
      </Typography.Text>
    </View>
  );
});
