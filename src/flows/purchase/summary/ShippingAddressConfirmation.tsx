import { View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { Address } from '@/domain/address/Address';
import { nameOnAddress } from '@/domain/address/textsOfAddress';

/** Asks the buyer to confirm the shipping address of a gift. */
export const ShippingAddressConfirmation = ({ address }: { address: Address }) => {
  const { rpx } = useResponsiveContext();
  const { line1, line2, city, state, country, postalCode } = address;
  const place = [
    nameOnAddress(address),
    [line1, line2].filter(Boolean).join(','),
    [city, state, country, postalCode].join(','),
  ].join('\n');
  return (
    <View style={{ alignItems: 'center', gap: rpx(10) }}>
      <Typography.Text size={rpx(70)}>🛍</Typography.Text>
      <Typography.Body align="center" color={Colors.Black}>
        {'Please confirm shipping address\n'}
        <Typography.Body semiBold>{place}</Typography.Body>
      </Typography.Body>
    </View>
  );
};
