import type { StyleProp, ViewStyle } from 'react-native';
import { Input } from '@/components/forms/Input';
import { renderControlFormField } from '@/components/forms/renderControlFormField';
import type { Form } from '@/components/forms/useForm';
import { useFormListStyles } from '@/components/forms/useFormListStyles';
import type { AddressValues } from '@/domain/address/addressFormOptions';
import type { PickerReports } from './AddressParamList';
import { AddressRows, type AddressRowsLook, type FieldRef } from './AddressRows';
import { Title } from './Title';

interface AddressDetailFormProps extends AddressRowsLook, PickerReports {
  form: Form<AddressValues>;
  /** Shows the errors of all invalid fields, including untouched ones. */
  interacted?: boolean;
  /** Receives the first invalid field. */
  firstInvalid?: FieldRef;
  editable?: boolean;
  showSectionTitle?: boolean;
  baseInputStyle?: StyleProp<ViewStyle>;
}

export const AddressDetailForm = ({
  form,
  interacted,
  firstInvalid,
  editable,
  showSectionTitle = true,
  baseInputStyle,
  ...rows
}: AddressDetailFormProps) => {
  const { input, fullWidthInput } = useFormListStyles();
  const control = renderControlFormField(form, interacted);
  const names = Object.keys(form.valid) as (keyof AddressValues)[];
  const invalid = names.find((name) => form.valid[name].type === 'invalid');
  const field = (name: keyof AddressValues) => ({
    ...control(name),
    ref: name === invalid ? firstInvalid : undefined,
  });
  const look = {
    variant: rows.variant,
    editable,
    style: [input, fullWidthInput, baseInputStyle],
  };
  return (
    <AddressRows
      {...rows}
      field={field}
      editable={editable}
      inputStyle={baseInputStyle}
      cityTitle={showSectionTitle ? 'City' : undefined}
    >
      <Input
        {...field('primaryPhone')}
        {...look}
        onChangeText={(text) => form.update.primaryPhone(text.replace(/[^\d+*#;,]/g, ''))}
        placeholder="Phone Number"
        keyboardType="phone-pad"
        autoComplete="tel"
        textContentType="telephoneNumber"
      />
      <Input
        {...field('email')}
        {...look}
        placeholder="Email"
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        textContentType="emailAddress"
      />
      {showSectionTitle && <Title text="Address" />}
    </AddressRows>
  );
};
