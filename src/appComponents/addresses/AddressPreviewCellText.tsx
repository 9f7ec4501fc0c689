import { View } from 'react-native';
import { RoundedPreviewCellText } from '@/components/cells/RoundedPreviewCellText';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import type { Address } from '@/domain/address/Address';
import { linesOfAddress, nameOnAddress } from '@/domain/address/textsOfAddress';

interface AddressPreviewProps {
  address: Address;
}

/** The chosen address: the name, and the rest in at most two lines. */
export const AddressPreviewCellText = ({ address }: AddressPreviewProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View>
      <Typography.Text semiBold size={rpx(16)} numberOfLines={1}>
        {nameOnAddress(address)}
      </Typography.Text>
      <Typography.Text size={rpx(12)} lineHeight={rpx(18)} numberOfLines={2}>
        {linesOfAddress(address).join(', ')}
      </Typography.Text>
    </View>
  );
};

/** Like `AddressPreviewCellText`, but in one line. */
export const AddressRoundedPreviewCellText = ({ address }: AddressPreviewProps) => (
  <RoundedPreviewCellText>
    {[nameOnAddress(address), ...linesOfAddress(address)].join(', ')}
  </RoundedPreviewCellText>
);
