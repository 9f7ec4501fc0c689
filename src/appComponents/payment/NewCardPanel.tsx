import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import type { BillingAddress as BillingAddressRecord } from '@/api/models/money';
import type { SupportedCountries } from '@/appComponents/addresses/AddressParamList';
import { BillingAddress } from '@/appComponents/addresses/BillingAddress';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { useDraft } from '@/components/modals/useDraft';
import { Panel } from '@/components/sheets/Panel';
import type { Address } from '@/domain/address/Address';
import { PurchaseTip } from './PurchaseTip';

export interface NewCardOptions {
  /** Called after the card has been saved, and not if that failed. */
  onPaymentMethodAdded?: () => void;
  /** Rendered above the card's fields. */
  intro?: ReactNode;
  callToAction?: string;
  buttonColor?: string;
  tip?: string;
  supportedCountries?: SupportedCountries;
  showBillingAddressToggle?: boolean;
  shippingAddress?: Address;
  /** True inside another page, which then does the scrolling. */
  isInline?: boolean;
  /** Rendered under the button. */
  children?: ReactNode;
}

interface NewCardPanelProps extends NewCardOptions {
  cardFields: ReactNode;
  /** Whether the user has typed something into the card's fields. */
  isTouched: boolean;
  isCardComplete: boolean;
  onSave: (billingAddress: BillingAddressRecord) => Promise<unknown>;
}

/** The fields of a card, its billing address, and the button that saves both. */
export const NewCardPanel = ({
  cardFields,
  isTouched,
  isCardComplete,
  onSave,
  onPaymentMethodAdded,
  intro,
  callToAction = 'Save',
  buttonColor = Colors.Black,
  tip,
  isInline,
  children,
  ...billing
}: NewCardPanelProps) => {
  const { rpx } = useResponsiveContext();
  const [billingAddress, setBillingAddress] = useState<BillingAddressRecord>();
  const { loading, onPromise: save } = useOnPromise(async () => {
    if (!billingAddress) return;
    await onSave(billingAddress);
    onPaymentMethodAdded?.();
  });
  useDraft(!isInline && !loading && isTouched);
  return (
    <Panel
      isInline={isInline}
      unsavedHint={
        isTouched ? 'The new card is not saved yet. Press "Save" to use it, or close the form.' : undefined
      }
      bar={
        <View style={{ gap: rpx(10) }}>
          <Button
            title={callToAction}
            backgroundColor={buttonColor}
            disabled={!isCardComplete || !billingAddress}
            loading={loading}
            onPress={save}
          />
          {children}
        </View>
      }
    >
      <View style={{ gap: rpx(16) }}>
        {intro}
        {cardFields}
        <PurchaseTip tips={tip} />
        <BillingAddress {...billing} onAddressChange={setBillingAddress} />
      </View>
    </Panel>
  );
};
