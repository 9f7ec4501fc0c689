import { CountryList } from '@/components/forms/CountryList';
import { SelectList } from '@/components/forms/SelectList';
import { Typography } from '@/components/look/Typography';
import { isFoundBy } from '@/domain/basics/isFoundBy';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import type { CountrySelectorParams } from './AddressParamList';
import { formatCountryName } from './formatCountryName';
import { useAddressNavigation } from './useAddressNavigation';

const CountrySelectorPageContent = ({
  selected,
  supportedCountries,
  onSelect,
  onPageViewed,
}: CountrySelectorParams) => {
  const navigation = useAddressNavigation();
  usePageViewTracking((events) => onPageViewed?.(events));
  return (
    <SelectList
      items={CountryList}
      keyExtractor={({ code }) => code}
      selected={selected}
      filter={(search, country) =>
        supportedCountries?.(country) !== false && isFoundBy(search, formatCountryName(country))
      }
      renderItem={({ item }) => <Typography.Text>{formatCountryName(item)}</Typography.Text>}
      onSelect={(country) => {
        onSelect(country);
        navigation.goBack();
      }}
    />
  );
};
export default CountrySelectorPageContent;
