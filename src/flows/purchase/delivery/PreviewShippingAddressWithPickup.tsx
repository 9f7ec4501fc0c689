import { type ReactNode, useState } from 'react';
import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import type { PickupAddress } from '@/api/models/records';
import type { SupportedCountries } from '@/appComponents/addresses/AddressParamList';
import { AddressPreviewCellText } from '@/appComponents/addresses/AddressPreviewCellText';
import { RoundedPreviewCellText } from '@/components/cells/RoundedPreviewCellText';
import { ArrowDownIcon } from '@/components/icons/ArrowDownIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { SegmentControl } from '@/components/switches/SegmentControl';
import type { Address } from '@/domain/address/Address';
import { ShippingMode } from '@/domain/enums/shows';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { AddressChooser } from './AddressChooser';
import { availableShippingModes } from './availableShippingModes';
import { PickupDetailsLink, PickupOnlyBanner } from './PickupDetails';

interface DeliveryProps {
  /** All modes of the purchase. */
  shippingMode: ShippingMode[];
  activeShippingMode: ShippingMode;
  shippingAddress: Address | undefined;
  pickupAddress: PickupAddress | undefined;
  storeName: string | undefined;
  defaultAddressValues?: Partial<Address>;
  supportedCountries?: SupportedCountries;
  isGuestCheckout?: boolean;
  showErrorStateIfNoShippingAddress?: boolean;
  onShippingModeChange: (mode: ShippingMode) => void;
  /** Called without an address if the selected one was deleted. */
  onShippingAddressChange: (address?: Address) => unknown;
  /** Called when the buyer opens or closes the address selection. */
  onAddressPressed?: () => void;
}

const texts = {
  [ShippingMode.Shipping]: { segment: 'Delivery', row: 'Ship To ' },
  [ShippingMode.Pickup]: { segment: 'Pickup', row: 'Pickup' },
};

const Row = ({ title, children }: { title: string; children: ReactNode }) => {
  const { rpx } = useResponsiveContext();
  const width = rpx(42) * useWindowDimensions().fontScale;
  return (
    <View style={[styles.row, { gap: rpx(12) }]}>
      <Typography.Text size={rpx(12)} lineHeight={rpx(16)} color={Colors.Gray2} style={{ width }}>
        {title}
      </Typography.Text>
      {children}
    </View>
  );
};

/** How a purchase reaches its buyer: sent to one of the addresses, or collected at the seller's. */
export const PreviewShippingAddressWithPickup = ({
  shippingMode,
  activeShippingMode,
  shippingAddress,
  pickupAddress,
  storeName = '',
  isGuestCheckout = false,
  showErrorStateIfNoShippingAddress = false,
  onShippingModeChange,
  onShippingAddressChange,
  onAddressPressed,
  ...form
}: DeliveryProps) => {
  const { rpx } = useResponsiveContext();
  const { userServiceHelper } = useServiceFactory();
  const isPickup = activeShippingMode === ShippingMode.Pickup;
  const address = isPickup ? pickupAddress : shippingAddress;
  const [isOpen, setIsOpen] = useState(false);
  const [isForm, setIsForm] = useState(!address);
  const modes = availableShippingModes(shippingMode, pickupAddress);
  const hasChoice = modes.length > 1;
  const details = pickupAddress && isPickup && (
    <PickupDetailsLink address={pickupAddress} isPickupOnly={!hasChoice} storeName={storeName} />
  );

  const toggle = () => {
    onAddressPressed?.();
    setIsOpen((wasOpen) => !wasOpen);
  };
  const storeNew = async (typed: Address) => {
    await onShippingAddressChange(await userServiceHelper.addressAdd(typed));
    toggle();
    setIsForm(false);
  };
  const missing = isPickup ? (
    <RoundedPreviewCellText numberOfLines={2}>
      Sorry, the seller has not provided a pickup address yet.
    </RoundedPreviewCellText>
  ) : (
    <RoundedPreviewCellText
      semiBold
      size={rpx(16)}
      lineHeight={rpx(22)}
      isError={showErrorStateIfNoShippingAddress}
      color={showErrorStateIfNoShippingAddress ? Colors.Red : Colors.Black}
    >
      Add address
    </RoundedPreviewCellText>
  );

  return (
    <View style={{ gap: rpx(10) }}>
      {hasChoice && (
        <SegmentControl
          segments={modes.map((mode) => texts[mode].segment)}
          selectedIndex={modes.indexOf(activeShippingMode)}
          onSelectedIndexChange={(index) => {
            const mode = modes[index];
            if (mode) onShippingModeChange(mode);
          }}
          sliderStyle={styles.slider}
          textStyle={[styles.segment, { fontSize: rpx(12), lineHeight: rpx(16) }]}
          activeTextStyle={styles.activeSegment}
        />
      )}
      {!hasChoice && modes[0] === ShippingMode.Pickup && <PickupOnlyBanner>{details}</PickupOnlyBanner>}
      <View style={[styles.card, { padding: rpx(14), gap: rpx(14), borderRadius: rpx(10) }]}>
        <TouchableOpacity
          accessibilityRole={isPickup ? undefined : 'button'}
          aria-expanded={isPickup ? undefined : isOpen}
          disabled={isPickup}
          onPress={toggle}
        >
          <Row title={texts[activeShippingMode].row}>
            <View style={[styles.filling, { gap: rpx(4) }]}>
              {address ? <AddressPreviewCellText address={address} /> : missing}
              {hasChoice && details}
            </View>
            {(!isPickup || hasChoice) && (
              <View style={[isOpen && styles.turned, isPickup && styles.unseen]}>
                <ArrowDownIcon size={rpx(24)} fill={Colors.DisabledSolid} />
              </View>
            )}
          </Row>
        </TouchableOpacity>
        {isOpen && !isPickup && (
          <View style={[styles.below, { paddingTop: rpx(14), gap: rpx(12) }]}>
            <AddressChooser
              {...form}
              selected={shippingAddress}
              isForm={isForm}
              hasAddressBook={!isGuestCheckout}
              onSwitch={() => setIsForm(!isForm)}
              onSelect={async (chosen) => {
                await onShippingAddressChange(chosen);
                if (chosen) setIsOpen(false);
              }}
              onStore={storeNew}
            />
          </View>
        )}
        {!isGuestCheckout && !!address?.email && (
          <View style={[styles.below, { paddingTop: rpx(14) }]}>
            <Row title="Email">
              <Typography.Text semiBold size={rpx(14)} numberOfLines={1} style={styles.filling}>
                {address.email}
              </Typography.Text>
            </Row>
          </View>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  slider: { backgroundColor: Colors.Black },
  segment: { color: Colors.Black },
  activeSegment: { color: Colors.White },
  card: { backgroundColor: Colors.White },
  row: { flexDirection: 'row', alignItems: 'center' },
  filling: { flex: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
  unseen: { opacity: 0 },
  below: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#e3e3e3' },
});
