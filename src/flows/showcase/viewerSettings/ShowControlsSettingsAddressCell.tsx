import { AddressRoundedPreviewCellText } from '@/appComponents/addresses/AddressPreviewCellText';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { RoundedPreviewCell } from '@/components/cells/RoundedPreviewCell';
import { RoundedPreviewCellText } from '@/components/cells/RoundedPreviewCellText';
import type { Address } from '@/domain/address/Address';
import { AddressIcon } from './settingIcons';

export const ShowControlsSettingsAddressCell = ({ address }: { address?: Address }) => {
  const navigation = useShowCaseActionScreensNavigation();
  return (
    <RoundedPreviewCell icon={<AddressIcon />} onPress={() => navigation.push('_setDefaultAddress')}>
      {address ? (
        <AddressRoundedPreviewCellText address={address} />
      ) : (
        <RoundedPreviewCellText>Add address</RoundedPreviewCellText>
      )}
    </RoundedPreviewCell>
  );
};
