import AddressDetailPageContent from '@/appComponents/addresses/AddressDetailPageContent';
import type { AddressDetailParams } from '@/appComponents/addresses/AddressParamList';
import { SelectAddressContent } from '@/appComponents/addresses/SelectAddressContent';
import { LinkButton } from '@/components/buttons/LinkButton';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import type { Address } from '@/domain/address/Address';

interface AddressChooserProps
  extends Pick<AddressDetailParams, 'supportedCountries' | 'defaultAddressValues'> {
  selected: Address | undefined;
  isForm: boolean;
  /** False for guests, who have no saved addresses. */
  hasAddressBook: boolean;
  onSwitch: () => void;
  onSelect: (address?: Address) => unknown;
  onStore: (typed: Address) => Promise<unknown>;
}

/** The buyer's addresses, or the form for a new one. */
export const AddressChooser = ({
  selected,
  isForm,
  hasAddressBook,
  onSwitch,
  onSelect,
  onStore,
  ...form
}: AddressChooserProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <>
      <Typography.Text semiBold size={rpx(13)}>
        {isForm ? 'Add New Address' : 'Select from Existing Addresses'}
      </Typography.Text>
      {isForm ? (
        <>
          <AddressDetailPageContent {...form} isInline onComplete={onStore} />
          {hasAddressBook && selected && (
            <LinkButton title="Select from Existing Addresses" onPress={onSwitch} />
          )}
        </>
      ) : (
        <SelectAddressContent
          selected={selected}
          onSelect={onSelect}
          onSwitchAddressSelectionMode={onSwitch}
        />
      )}
    </>
  );
};
