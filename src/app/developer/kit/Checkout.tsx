import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AddressPreviewCellText } from '@/appComponents/addresses/AddressPreviewCellText';
import { AddressScreens } from '@/appComponents/addresses/AddressScreens';
import { SelectAddressContent } from '@/appComponents/addresses/SelectAddressContent';
import { NewPaymentMethod } from '@/appComponents/payment/NewPaymentMethod';
import { PaymentMethodScreens } from '@/appComponents/payment/PaymentMethodScreens';
import { PurchasePreviewPaymentsCell } from '@/appComponents/payment/PurchasePreviewPaymentsCell';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import type { Address } from '@/domain/address/Address';
import { sampleAddress } from '@/domain/address/sampleAddress';
import type { PaymentMethod } from '@/domain/payment/PaymentMethod';
import { showAlert } from '@/services/errors/showAlert';
import { KitStack } from './KitStack';

const Samples = () => {
  const [payment, setPayment] = useState<PaymentMethod>();
  const [address, setAddress] = useState<Address>();
  return (
    <ScrollView contentContainerStyle={styles.column}>
      <PurchasePreviewPaymentsCell
        payment={payment}
        setPayment={setPayment}
        isError={!payment}
        shippingAddress={address}
        shouldShowSelectFromExistingCardsButton
      />
      <PurchasePreviewPaymentsCell
        payment={{ type: 'applePay' }}
        setPayment={setPayment}
        needVerification
        errorMsg="Apple Pay is unavailable for this device."
      />
      <View style={styles.card}>
        {address && <AddressPreviewCellText address={address} />}
        <SelectAddressContent
          selected={address}
          onSelect={setAddress}
          onSwitchAddressSelectionMode={() => showAlert('Opens the form in place')}
        />
      </View>
      <View style={styles.card}>
        <NewPaymentMethod
          isInline
          tip="Note: you have to add a credit card in order to bid."
          showBillingAddressToggle
          shippingAddress={sampleAddress}
          onCreate={async ({ name }) => showAlert(`Keeps the card of ${name}`)}
        />
      </View>
    </ScrollView>
  );
};

const pages = {
  samples: wrapNavigatorScreen(Samples, { headerShown: false }),
  ...PaymentMethodScreens,
  ...AddressScreens,
};

/** The buyer's card and address as a purchase shows them. Sign in to see the saved ones. */
const Checkout = () => (
  <UserInterfaceIdiomProvider name="kit" userInterfaceStyle="light">
    <KitStack pages={pages} />
  </UserInterfaceIdiomProvider>
);
export default Checkout;

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: 480, alignSelf: 'center', padding: 16, gap: 48 },
  card: { padding: 16, gap: 12, borderRadius: 12, backgroundColor: 'white' },
});
