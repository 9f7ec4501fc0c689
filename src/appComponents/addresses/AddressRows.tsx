import type { ReactNode } from 'react';
import { Platform, type StyleProp, View, type ViewStyle } from 'react-native';
import { FieldMessage } from '@/components/forms/FieldMessage';
import { Input, type InputProps } from '@/components/forms/Input';
import { useFieldColors } from '@/components/forms/useFieldColors';
import { useFormListStyles } from '@/components/forms/useFormListStyles';
import { useInputMetrics } from '@/components/forms/useInputMetrics';
import type { AddressValues } from '@/domain/address/addressFormOptions';
import type { PickerReports, SupportedCountries } from './AddressParamList';
import { CountrySelectorCell } from './CountrySelectorCell';
import { StateSelectCell } from './StateSelectCell';
import { Title } from './Title';

type RowName = Exclude<keyof AddressValues, 'primaryPhone' | 'email'>;

export interface AddressRowsLook {
  variant?: InputProps['variant'];
  /** City and state share a row, and so do country and ZIP code. */
  isRowLayout?: boolean;
  supportedCountries?: SupportedCountries;
}

interface AddressRowsProps extends AddressRowsLook, PickerReports {
  field: (name: RowName) => { value: string; onChangeText: (text: string) => void; errorMsg?: string };
  editable?: boolean;
  inputStyle?: StyleProp<ViewStyle>;
  /** Heads the rows of the town. */
  cityTitle?: string;
  /** Between the name and the street. */
  children?: ReactNode;
}

/** A cell among outlined fields is outlined too. */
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

/** React Native names the two lines of a street to Android as the state and the city: that would fill them in there. */
const [street, moreOfStreet] =
  Platform.OS === 'android'
    ? (['street-address', 'postal-address-extended'] as const)
    : (['address-line1', 'address-line2'] as const);

/** The fields of name and place, which postal and billing addresses share. */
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
        placeholder="Address Line 1"
        autoComplete={street}
        textContentType="streetAddressLine1"
        style={whole}
      />
      <Input
        {...field('line2')}
        {...common}
        placeholder="Address Line 2"
        autoComplete={moreOfStreet}
        textContentType="streetAddressLine2"
        style={whole}
      />
      {cityTitle && <Title text={cityTitle} />}
      <View style={pair}>
        <Input
          {...field('city')}
          {...common}
          placeholder="City"
          autoComplete="postal-address-locality"
          textContentType="addressCity"
          style={inPair}
        />
        {field('country').value === 'US' ? (
          <View style={inPair}>
            <StateSelectCell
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
          <Input
            {...state}
            {...common}
            placeholder="State"
            autoComplete="postal-address-region"
            textContentType="addressState"
            style={inPair}
          />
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
