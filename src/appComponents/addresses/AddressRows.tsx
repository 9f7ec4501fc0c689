import type { ReactNode, Ref } from 'react';
import { type StyleProp, type TextInput, View, type ViewStyle } from 'react-native';
import { FieldMessage } from '@/components/forms/FieldMessage';
import { Input, type InputProps } from '@/components/forms/Input';
import { useFieldColors } from '@/components/forms/useFieldColors';
import { useFormListStyles } from '@/components/forms/useFormListStyles';
import { useInputMetrics } from '@/components/forms/useInputMetrics';
import type { AddressValues } from '@/domain/address/addressFormOptions';
import type { PickerReports, SupportedCountries } from './AddressParamList';
import { addressHints } from './addressHints';
import { CountrySelectorCell } from './CountrySelectorCell';
import { StateSelectCell } from './StateSelectCell';
import { Title } from './Title';

/** The ref of a text field, or of the cell that opens the state list. */
export type FieldRef = Ref<TextInput & View>;

type RowName = Exclude<keyof AddressValues, 'primaryPhone' | 'email'>;

export interface AddressRowsLook {
  variant?: InputProps['variant'];
  /** Puts city and state in one row, and country and ZIP code in another. */
  isRowLayout?: boolean;
  supportedCountries?: SupportedCountries;
}

interface AddressRowsProps extends AddressRowsLook, PickerReports {
  field: (name: RowName) => {
    ref?: FieldRef;
    value: string;
    onChangeText: (text: string) => void;
    errorMsg?: string;
  };
  editable?: boolean;
  inputStyle?: StyleProp<ViewStyle>;
  /** The heading above the city, state, country and ZIP code. */
  cityTitle?: string;
  /** Rendered between the name and the street. */
  children?: ReactNode;
}

/** Gives the country and state cells the same outline as the text fields around them. */
const useCellLook = (variant: InputProps['variant'], hasError: boolean): ViewStyle | undefined => {
  const { line, error } = useFieldColors();
  const { padding, borderWidth } = useInputMetrics();
  if (variant !== 'noBackground') return undefined;
  return {
    padding,
    borderWidth,
    borderColor: hasError ? error : line,
    backgroundColor: 'transparent',
    boxShadow: 'none',
  };
};

/** The name and address fields that shipping and billing addresses share. */
export const AddressRows = ({
  field,
  variant,
  isRowLayout = false,
  editable = true,
  inputStyle,
  supportedCountries,
  cityTitle,
  onCountryListPageViewed,
  onStateListPageViewed,
  children,
}: AddressRowsProps) => {
  const { rowLayout, columnLayout, input: half, fullWidthInput } = useFormListStyles();
  const pair = isRowLayout ? rowLayout : columnLayout;
  const inPair = [half, !isRowLayout && fullWidthInput];
  const whole = [half, fullWidthInput, inputStyle];
  const common = { variant, editable };
  const state = field('state');
  const stateLook = useCellLook(variant, !!state.errorMsg);
  const countryLook = useCellLook(variant, false);
  return (
    <View>
      <Input
        {...field('firstName')}
        {...common}
        placeholder="First Name"
        autoComplete="given-name"
        textContentType="givenName"
        style={whole}
      />
      <Input
        {...field('lastName')}
        {...common}
        placeholder="Last Name"
        autoComplete="family-name"
        textContentType="familyName"
        style={whole}
      />
      {children}
      <Input
        {...field('line1')}
        {...common}
        {...addressHints.line1}
        placeholder="Address Line 1"
        style={whole}
      />
      <Input
        {...field('line2')}
        {...common}
        {...addressHints.line2}
        placeholder="Address Line 2"
        style={whole}
      />
      {cityTitle && <Title text={cityTitle} />}
      <View style={pair}>
        <Input {...field('city')} {...common} {...addressHints.city} placeholder="City" style={inPair} />
        {field('country').value === 'US' ? (
          <View style={inPair}>
            <StateSelectCell
              ref={state.ref}
              value={state.value}
              onChange={state.onChangeText}
              placeholder="Select State"
              readonly={!editable}
              style={stateLook}
              onStateListPageViewed={onStateListPageViewed}
            />
            <FieldMessage message={state.errorMsg} />
          </View>
        ) : (
          <Input {...state} {...common} {...addressHints.state} placeholder="State" style={inPair} />
        )}
      </View>
      <View style={pair}>
        <View style={inPair}>
          <CountrySelectorCell
            value={field('country').value}
            onSelect={field('country').onChangeText}
            supportedCountries={supportedCountries}
            style={countryLook}
            onCountryListPageViewed={onCountryListPageViewed}
          />
        </View>
        <Input
          {...field('postalCode')}
          {...common}
          placeholder="ZIP Code"
          autoComplete="postal-code"
          textContentType="postalCode"
          style={inPair}
        />
      </View>
    </View>
  );
};
