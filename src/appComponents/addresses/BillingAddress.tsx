import { useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { BillingAddress as BillingAddressRecord } from '@/api/models/money';
import { LinkButton } from '@/components/buttons/LinkButton';
import { CheckBox } from '@/components/forms/CheckBox';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import type { Address } from '@/domain/address/Address';
import { usePersistFn } from '@/services/async/usePersistFn';
import type { SupportedCountries } from './AddressParamList';
import { BillingAddressDetailForm } from './BillingAddressDetailForm';
import { BillingAddressSettings } from './BillingAddressSettings';
import { useBillingAddressDetailForm } from './useBillingAddressDetailForm';

interface BillingAddressProps {
  supportedCountries?: SupportedCountries;
  /** Called with undefined while no complete address is chosen. */
  onAddressChange: (address: BillingAddressRecord | undefined) => void;
  showBillingAddressToggle?: boolean;
  shippingAddress?: Address;
}

/** Chooses a card's billing address: the shipping address, a saved billing address or a new one. */
export const BillingAddress = ({
  supportedCountries,
  onAddressChange,
  showBillingAddressToggle = false,
  shippingAddress,
}: BillingAddressProps) => {
  const { rpx } = useResponsiveContext();
  const form = useBillingAddressDetailForm();
  const [isToggled, setIsToggled] = useState(false);
  const [mode, setMode] = useState<'select' | 'add'>('select');
  const [selected, setSelected] = useState<BillingAddressRecord>();

  const asShipping = isToggled ? shippingAddress : undefined;
  const typed = form.allValid ? form.value : undefined;
  const address = asShipping ?? (mode === 'add' ? typed : selected);
  const report = usePersistFn(onAddressChange);
  useEffect(() => void report(address), [address, report]);

  const switchTo = (next: typeof mode) => {
    setSelected(undefined);
    setMode(next);
  };
  const toggle = () => {
    setSelected(undefined);
    setIsToggled(!isToggled);
  };
  return (
    <View style={{ gap: rpx(12) }}>
      {showBillingAddressToggle && shippingAddress && (
        <TouchableOpacity
          accessibilityRole="checkbox"
          aria-checked={isToggled}
          onPress={toggle}
          style={[styles.row, { gap: rpx(8) }]}
        >
          <CheckBox isTicked={isToggled} />
          <Typography.Text medium size={rpx(12)} style={styles.text}>
            Billing Address to be same as Shipping Address?
          </Typography.Text>
        </TouchableOpacity>
      )}
      {!asShipping && (
        <View>
          <View style={[styles.row, { marginBottom: rpx(mode === 'add' ? 12 : 0) }]}>
            <Typography.Text semiBold role="heading" style={styles.text}>
              Billing Address
            </Typography.Text>
            {mode === 'add' && <LinkButton title="Cancel" onPress={() => switchTo('select')} />}
          </View>
          {mode === 'add' ? (
            <BillingAddressDetailForm
              form={form}
              isRowLayout
              variant="noBackground"
              supportedCountries={supportedCountries}
            />
          ) : (
            <BillingAddressSettings
              supportedCountries={supportedCountries}
              onSwitchToAddMode={() => switchTo('add')}
              onSelected={setSelected}
            />
          )}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
});
