import type { StyleProp, ViewStyle } from 'react-native';
import { SelectorCell } from '@/components/cells/SelectorCell';
import { CountryList } from '@/components/forms/CountryList';
import type { OnPageViewed, SupportedCountries } from './AddressParamList';
import { formatCountryName } from './formatCountryName';
import { useAddressNavigation } from './useAddressNavigation';

interface CountrySelectorCellProps {
  value?: string;
  onSelect?: (code: string) => void;
  disabled?: boolean;
  supportedCountries?: SupportedCountries;
  style?: StyleProp<ViewStyle>;
  /** Called instead of opening the country list. */
  onCellPress?: (code: string | undefined) => void;
  onCountryListPageViewed?: OnPageViewed;
}

export const CountrySelectorCell = ({
  value,
  onSelect,
  disabled,
  supportedCountries,
  style,
  onCellPress,
  onCountryListPageViewed,
}: CountrySelectorCellProps) => {
  const navigation = useAddressNavigation();
  const selected = CountryList.find(({ code }) => code === value);
  const openList = () =>
    navigation.push('_country_select', {
      supportedCountries,
      selected,
      onSelect: ({ code }) => onSelect?.(code),
      onPageViewed: onCountryListPageViewed,
    });
  return (
    <SelectorCell
      value={selected && formatCountryName(selected)}
      placeholder="Select Country"
      readonly={disabled}
      onPress={() => (onCellPress ? onCellPress(selected?.code) : openList())}
      style={style}
    />
  );
};
