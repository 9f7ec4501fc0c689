import { View } from 'react-native';
import { LinkButton } from '@/components/buttons/LinkButton';
import { Input } from '@/components/forms/Input';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { SearchTaxCodes } from '@/flows/catalog/taxCodes/SearchTaxCodes';
import { TaxCodeDescription } from '@/flows/catalog/taxCodes/TaxCodeDescription';
import type { TaxCodeInfo } from '@/flows/catalog/taxCodes/taxCodes';
import { useListingManagementNavigation } from '@/flows/catalog/useListingManagementNavigation';

interface TaxCodeFieldsProps {
  code?: string;
  onChange: (code: string) => void;
  defaultTaxCode?: string;
  info?: TaxCodeInfo;
  errorMsg?: string;
}

export const TaxCodeFields = ({ code, onChange, defaultTaxCode, info, errorMsg }: TaxCodeFieldsProps) => {
  const { rpx } = useResponsiveContext();
  const navigation = useListingManagementNavigation();
  return (
    <View style={{ gap: rpx(8) }}>
      <SearchTaxCodes title="Tax Code:" />
      <Input
        value={code ?? ''}
        onChangeText={(text) => onChange(text.toUpperCase())}
        placeholder={defaultTaxCode ?? 'Tax Code, e.g., PC030500'}
        aria-label="Tax Code"
        autoCapitalize="characters"
        autoCorrect={false}
        errorMsg={errorMsg}
      />
      {!code && defaultTaxCode && (
        <Typography.Label color={Colors.Orange}>
          <Typography.Label bold>Note:</Typography.Label>
          {' if tax code is not specified explicitly for this item, the default tax code '}
          <Typography.Label bold>{defaultTaxCode}</Typography.Label>
          {' will be used.'}
        </Typography.Label>
      )}
      <TaxCodeDescription code={code || (defaultTaxCode ?? '')} info={info} />
      <LinkButton
        title="Configure default product tax code"
        textDecorationLine="none"
        textStyle={{ color: Colors.DarkPurple }}
        onPress={() => navigation.push('_taxSettings')}
        style={{ alignSelf: 'flex-start' }}
      />
    </View>
  );
};
