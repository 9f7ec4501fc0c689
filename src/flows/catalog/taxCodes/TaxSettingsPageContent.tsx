import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { Input } from '@/components/forms/Input';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useNavBack } from '@/components/navigation/useNavBack';
import { Panel } from '@/components/sheets/Panel';
import { userPrivateProfileDoc } from '@/services/profiles/userPrivateProfileDoc';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { SearchTaxCodes } from './SearchTaxCodes';
import { TaxCodeDescription } from './TaxCodeDescription';
import { useDefaultProductTaxCode } from './useDefaultProductTaxCode';
import { useTaxCodeFormField } from './useTaxCodeFormField';

/** The settings page for the default tax code, which applies to products without their own. */
const TaxSettingsPageContent = () => {
  const { rpx } = useResponsiveContext();
  const goBack = useNavBack();
  const uid = useCurrentUserId();
  const stored = useDefaultProductTaxCode();
  const [code, setCode] = useState(stored ?? '');
  useEffect(() => {
    if (stored) setCode(stored);
  }, [stored]);
  const { info, errorMsg, isValid } = useTaxCodeFormField(code, { required: true });
  const { loading, onPromise: save } = useOnPromise(async () => {
    if (!uid) return;
    await userPrivateProfileDoc(uid).update({ defaultProductTaxCode: code.toUpperCase() });
    goBack();
  });
  return (
    <Panel bar={<Button title="Save" disabled={!uid || !isValid} loading={loading} onPress={save} />}>
      <View style={{ gap: rpx(12) }}>
        <SearchTaxCodes title="Default Product Tax Code" />
        <Input
          placeholder="Enter Tax Code, e.g., PC030500"
          autoCapitalize="characters"
          autoCorrect={false}
          clearButtonMode="while-editing"
          value={code}
          onChangeText={(text) => setCode(text.toUpperCase())}
          errorMsg={errorMsg}
        />
        <TaxCodeDescription code={code} info={info} />
        <Typography.Label color={Colors.Gray7}>
          Note: this is the default tax code that will be used for any individual product without explicit tax
          code set.
        </Typography.Label>
      </View>
    </Panel>
  );
};
export default TaxSettingsPageContent;
