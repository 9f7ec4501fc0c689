import { View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Input } from '@/components/forms/Input';
import { renderControlFormField } from '@/components/forms/renderControlFormField';
import { useForm } from '@/components/forms/useForm';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { useDraft } from '@/components/modals/useDraft';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import { Panel } from '@/components/sheets/Panel';
import { PriceInput } from '@/flows/catalog/fields/PriceInput';
import { SetAsFreeRow } from '@/flows/catalog/free/SetAsFreeRow';
import type { EditVariantParams } from '@/flows/catalog/ListingManagementParamList';
import { ItemSizeWithWeight } from '@/flows/catalog/packageSize/ItemSizeWithWeight';
import { useListingManagementNavigation } from '@/flows/catalog/useListingManagementNavigation';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useStableRef } from '@/services/observables/useStableRef';
import { QuantityStepper } from './QuantityStepper';
import { variantFields, variantOfForm } from './variantForm';

const EditVariantPage = ({
  variant,
  allowRemove,
  hasDuplicate,
  update,
  remove,
  onPageViewed,
}: EditVariantParams) => {
  const { rpx } = useResponsiveContext();
  const navigation = useListingManagementNavigation();
  const form = useForm(useStableRef(() => variantFields(variant, hasDuplicate)));
  const field = renderControlFormField(form);
  const { free, quantity, dims, weight } = form.value;
  const settleDraft = useDraft(Object.keys(form.touched).length > 0);
  usePageViewTracking((events) => onPageViewed?.(events, variant ? 'edit-variant' : 'new-variant'));
  useSetIQKeyboardManager(true);

  const price = (name: 'price' | 'discountPrice', placeholder: string) => (
    <PriceInput
      {...field(name)}
      {...(free && { value: undefined, errorMsg: undefined })}
      editable={!free}
      placeholder={placeholder}
      clearButtonMode="always"
    />
  );
  const save = () => {
    settleDraft();
    update(variantOfForm(form.value));
    navigation.pop();
  };
  const removeVariant = () => {
    settleDraft();
    remove();
  };
  return (
    <Panel
      bar={
        <View style={{ gap: rpx(10) }}>
          {variant && allowRemove && (
            <Button
              title="Remove"
              whiteText
              backgroundColor={Colors.Gray3}
              onPress={() =>
                navigation.push('_editListingRemoveVariantConfirm', { remove: removeVariant, onPageViewed })
              }
            />
          )}
          <Button title="Save" disabled={!form.allValid} onPress={save} />
        </View>
      }
    >
      <View style={{ gap: rpx(14) }}>
        <Input {...field('name')} placeholder="Variant name" />
        <Input {...field('sku')} placeholder="SKU (optional)" autoCapitalize="none" autoCorrect={false} />
        {price('price', 'Price')}
        {price('discountPrice', 'Discount')}
        <SetAsFreeRow
          isFree={free}
          onChange={form.update.free}
          onMoreInfoPress={() => navigation.navigate('_freeListingNote')}
        />
        <QuantityStepper title="Quantity" value={quantity} update={form.update.quantity} />
        <ItemSizeWithWeight
          dims={dims}
          dimsUpdate={form.update.dims}
          weight={weight}
          weightUpdate={form.update.weight}
        />
      </View>
    </Panel>
  );
};
export default EditVariantPage;
