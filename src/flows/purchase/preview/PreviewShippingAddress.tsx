import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import AddressDetailPageContent from '@/appComponents/addresses/AddressDetailPageContent';
import type { SupportedCountries } from '@/appComponents/addresses/AddressParamList';
import { AddressPreviewCellText } from '@/appComponents/addresses/AddressPreviewCellText';
import { SelectAddressContent } from '@/appComponents/addresses/SelectAddressContent';
import { LinkButton } from '@/components/buttons/LinkButton';
import { ArrowDownIcon } from '@/components/icons/ArrowDownIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { Address } from '@/domain/address/Address';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

interface PreviewShippingAddressProps {
  address: Address | undefined;
  supportedCountries?: SupportedCountries;
  defaultAddressValues?: Partial<Address>;
  /** Nothing means that the chosen address is gone. */
  onChange: (address?: Address) => unknown;
  onPress?: () => void;
}

/** Where a purchase goes, in one row that opens into the buyer's addresses and the form for a new one. */
export const PreviewShippingAddress = ({
  address,
  supportedCountries,
  defaultAddressValues,
  onChange,
  onPress,
}: PreviewShippingAddressProps) => {
  const { rpx } = useResponsiveContext();
  const { userServiceHelper } = useServiceFactory();
  const [isOpen, setIsOpen] = useState(false);
  const [isForm, setIsForm] = useState(!address);
  const toggle = () => {
    onPress?.();
    setIsOpen((wasOpen) => !wasOpen);
  };
  const storeNew = async (typed: Address) => {
    await onChange(await userServiceHelper.addressAdd(typed));
    toggle();
    setIsForm(false);
  };
  return (
    <View style={[styles.box, { padding: rpx(14), gap: rpx(14), borderRadius: rpx(10) }]}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={toggle}
        style={[styles.row, { gap: rpx(12) }]}
      >
        <Typography.Text size={rpx(12)} lineHeight={rpx(16)} color={Colors.Gray2} style={{ width: rpx(34) }}>
          {'Ship To '}
        </Typography.Text>
        <View style={styles.content}>
          {address ? (
            <AddressPreviewCellText address={address} />
          ) : (
            <Typography.Text semiBold size={rpx(16)}>
              Add address
            </Typography.Text>
          )}
        </View>
        <View style={isOpen && styles.turned}>
          <ArrowDownIcon size={rpx(24)} fill={Colors.DisabledSolid} />
        </View>
      </TouchableOpacity>
      {isOpen && (
        <View style={[styles.chooser, { paddingTop: rpx(14), gap: rpx(12) }]}>
          <Typography.Text semiBold size={rpx(13)}>
            {isForm ? 'Add New Address' : 'Select from Existing Addresses'}
          </Typography.Text>
          {isForm ? (
            <>
              <AddressDetailPageContent
                isInline
                supportedCountries={supportedCountries}
                defaultAddressValues={defaultAddressValues}
                onComplete={storeNew}
              />
              {address && (
                <LinkButton title="Select from Existing Addresses" onPress={() => setIsForm(false)} />
              )}
            </>
          ) : (
            <SelectAddressContent
              selected={address}
              onSelect={async (chosen) => {
                await onChange(chosen);
                if (chosen) setIsOpen(false);
              }}
              onSwitchAddressSelectionMode={() => setIsForm(true)}
            />
          )}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { backgroundColor: Colors.White },
  row: { flexDirection: 'row', alignItems: 'center' },
  content: { flex: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
  chooser: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#e3e3e3' },
});
