import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import { Button } from '@/components/buttons/Button';
import { FieldMessage } from '@/components/forms/FieldMessage';
import { Input } from '@/components/forms/Input';
import { renderControlFormField } from '@/components/forms/renderControlFormField';
import { useForm } from '@/components/forms/useForm';
import { useGrowingField } from '@/components/forms/useGrowingField';
import { SlotContent } from '@/components/layout/Slot';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useDraft } from '@/components/modals/useDraft';
import type { ListingEditorParams } from '@/components/navigation/ListingEditorParams';
import { useNavBack } from '@/components/navigation/useNavBack';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';
import { useRoomInSheet } from '@/components/sheets/useRoomInSheet';
import {
  AdvancedSettings,
  AdvancedSettingsSaveButton,
} from '@/flows/catalog/advancedSettings/AdvancedSettings';
import { EditAdvancedSettingsButton } from '@/flows/catalog/advancedSettings/EditAdvancedSettingsButton';
import { ADVANCED_SETTINGS, ADVANCED_SETTINGS_BUTTON } from '@/flows/catalog/advancedSettings/slots';
import { ImageRow } from '@/flows/catalog/fields/ImageRow';
import type { ListingManagementParamList } from '@/flows/catalog/ListingManagementParamList';
import { useDefaultProductTaxCode } from '@/flows/catalog/taxCodes/useDefaultProductTaxCode';
import { useTaxCodeFormField } from '@/flows/catalog/taxCodes/useTaxCodeFormField';
import { VariantsButton } from '@/flows/catalog/variants/VariantsButton';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useStableRef } from '@/services/observables/useStableRef';
import { EditListingHeader } from './EditListingHeader';
import { ListingPriceFields } from './ListingPriceFields';
import { doVariantsCarryPrices, listingFields } from './listingForm';
import { TaxCodeFields } from './TaxCodeFields';
import { useSaveListing } from './useSaveListing';

/** Pages that edit this page's form, so they close together with it. */
const ownPages = [
  '_editListingVariants',
  '_editListingVariant',
  '_editListingRemoveVariantConfirm',
  '_editListingAdvancedSettings',
] satisfies (keyof ListingManagementParamList)[];

/** Creates a listing, or changes one. Its form holds everything that the editor's other pages show. */
const EditListingDetailPage = (editor: ListingEditorParams) => {
  const { type, onPageViewed } = editor;
  const listing = editor.type === 'edit' ? editor.listing : undefined;
  const { rpx } = useResponsiveContext();
  usePageViewTracking((events) => onPageViewed?.(events, type));
  useSetIQKeyboardManager(true);
  useRoomInSheet();

  const form = useForm(useStableRef(() => listingFields(listing)));
  const form$ = useStableRef(() => new BehaviorSubject(form));
  useLayoutEffect(() => form$.next(form), [form$, form]);
  const { value, update, valid, touched } = form;
  const field = renderControlFormField(form);

  const defaultTaxCode = useDefaultProductTaxCode();
  const taxCode = useTaxCodeFormField(value.taxCode, { defaultTaxCode });
  const navBack = useNavBack(ownPages);
  const close = () => {
    endDraft();
    navBack();
  };
  const { isSaving, save } = useSaveListing(editor, close);
  const endDraft = useDraft(Object.keys(touched).length > 0, isSaving);
  // Changes made during saving would be lost.
  const pointerEvents = isSaving ? 'none' : 'auto';
  const remove =
    editor.type === 'edit'
      ? (leaveSettings: () => Promise<void>) =>
          editor.onDelete(editor.listing, async () => {
            endDraft();
            await leaveSettings();
            navBack();
          })
      : undefined;
  const gap = { gap: rpx(14), paddingHorizontal: rpx(16) };
  return (
    <PanelScrollViewProvider>
      <EditListingHeader title={listing ? listing.name : 'New listing'} />
      <PanelScrollView
        style={styles.body}
        contentContainerStyle={{ gap: rpx(14), paddingVertical: rpx(8) }}
        keyboardDismissMode="interactive"
        keyboardShouldPersistTaps="handled"
      >
        <View pointerEvents={pointerEvents}>
          <ImageRow images={value.images} onChange={update.images} />
          <View style={{ paddingHorizontal: rpx(16) }}>
            <FieldMessage
              message={
                valid.images.type === 'invalid' && Object.keys(touched).length ? valid.images.msg : undefined
              }
            />
          </View>
        </View>
        <View style={gap} pointerEvents={pointerEvents}>
          <Input {...field('name')} placeholder="Product Name" editable={!isSaving} />
          {!doVariantsCarryPrices(value) && <ListingPriceFields form={form} editable={!isSaving} />}
          <TaxCodeFields
            code={value.taxCode}
            onChange={update.taxCode}
            defaultTaxCode={defaultTaxCode}
            info={taxCode.info}
            errorMsg={taxCode.errorMsg}
          />
          <Input
            {...field('description')}
            ref={useGrowingField(value.description)}
            placeholder="Description"
            editable={!isSaving}
            multiline
            scrollEnabled={false}
          />
          <VariantsButton
            variants={value.variants}
            type={type}
            onChange={update.variants}
            onPageViewed={onPageViewed}
          />
        </View>
        <View style={gap}>
          <EditAdvancedSettingsButton onDelete={remove} onPageViewed={onPageViewed} />
        </View>
      </PanelScrollView>
      <PanelBottomView style={{ paddingHorizontal: rpx(16) }}>
        <Button
          title="Save"
          disabled={!form.allValid || !taxCode.isValid}
          loading={isSaving}
          onPress={() => save(value, defaultTaxCode)}
        />
        {/* The editor's other pages have "Save" in the same place: a double press there must not save here too. */}
        <SecondPressGuard key={String(useIsFocused())} duration={500} />
      </PanelBottomView>
      <SlotContent name={ADVANCED_SETTINGS}>
        <AdvancedSettings form$={form$} />
      </SlotContent>
      <SlotContent name={ADVANCED_SETTINGS_BUTTON}>
        <AdvancedSettingsSaveButton form$={form$} />
      </SlotContent>
    </PanelScrollViewProvider>
  );
};
export default EditListingDetailPage;

const styles = StyleSheet.create({ body: { flex: 1 } });
