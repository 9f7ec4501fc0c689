import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { BehaviorSubject } from 'rxjs';
import { Button } from '@/components/buttons/Button';
import { Input } from '@/components/forms/Input';
import { renderControlFormField } from '@/components/forms/renderControlFormField';
import type { Form } from '@/components/forms/useForm';
import { HStack } from '@/components/layout/HStack';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useNavBack } from '@/components/navigation/useNavBack';
import { SwitchControl } from '@/components/switches/SwitchControl';
import type { ListingValues } from '@/flows/catalog/detail/listingForm';
import { PriceInput } from '@/flows/catalog/fields/PriceInput';
import { Stepper } from '@/flows/catalog/fields/Stepper';
import { ItemSizeWithWeight } from '@/flows/catalog/packageSize/ItemSizeWithWeight';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';

/**
 * The form's state belongs to the listing's page, below this one. As a plain prop it would arrive a frame late, and the
 * caret would jump.
 */
interface AdvancedSettingsProps {
  form$: BehaviorSubject<Form<ListingValues>>;
}

interface OptionProps {
  title: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
  note: string;
  children: ReactNode;
}

const Option = ({ title, isOn, onChange, note, children }: OptionProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={{ gap: rpx(10) }}>
      <HStack>
        <Typography.Text bold size={14}>
          {title}
        </Typography.Text>
        <SwitchControl
          aria-label={title}
          rounded
          size="small"
          theme="primary"
          on={isOn}
          onChange={onChange}
        />
      </HStack>
      {children}
      <Typography.Label color={Colors.Gray7}>{note}</Typography.Label>
    </View>
  );
};

export const AdvancedSettings = ({ form$ }: AdvancedSettingsProps) => {
  const { rpx } = useResponsiveContext();
  const [form] = useBehaviorSubject(form$);
  const { value, update } = form;
  return (
    <View style={{ gap: rpx(24) }}>
      <Input
        {...renderControlFormField(form)('sku')}
        value={value.sku ?? ''}
        placeholder="SKU #"
        autoCapitalize="none"
        autoCorrect={false}
      />
      <Option
        title="Flat Shipping"
        isOn={value.enableFlatRateShipping}
        onChange={update.enableFlatRateShipping}
        note="By choosing this option you will be responsible for the handling and shipping of this item. It is recommended for any item that is oversized or requires shipping insurance."
      >
        <PriceInput
          value={value.shippingFee}
          onChangeText={update.shippingFee}
          placeholder="$5.99"
          editable={value.enableFlatRateShipping}
        />
      </Option>
      <Option
        title="Max Purchase"
        isOn={value.enableMaximumPurchaseQuantity}
        onChange={update.enableMaximumPurchaseQuantity}
        note={`Every user can only purchase up to ${value.maximumPurchaseQuantity} pieces`}
      >
        <Stepper
          label="Max Purchase"
          min={1}
          max={999}
          disabled={!value.enableMaximumPurchaseQuantity}
          current={value.maximumPurchaseQuantity}
          onChange={update.maximumPurchaseQuantity}
        />
      </Option>
      {!value.variants?.length && (
        <ItemSizeWithWeight
          dims={value.dims}
          dimsUpdate={update.dims}
          weight={value.weight}
          weightUpdate={update.weight}
          titleStyle={{ fontFamily: 'Montserrat-Bold', fontSize: 14 }}
        />
      )}
    </View>
  );
};

/** Only goes back: the listing's own "Save" stores these settings too. */
export const AdvancedSettingsSaveButton = ({ form$ }: AdvancedSettingsProps) => {
  const [{ valid }] = useBehaviorSubject(form$);
  const isValid = [valid.dims, valid.weight, valid.maximumPurchaseQuantity].every(
    ({ type }) => type === 'valid',
  );
  return <Button title="Save" disabled={!isValid} onPress={useNavBack()} />;
};
