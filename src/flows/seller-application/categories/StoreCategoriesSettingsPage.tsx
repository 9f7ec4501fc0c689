import { CategoriesPickerView } from '@/appComponents/categories/CategoriesPickerView';
import { useOnPromise } from '@/components/actions/useOnPromise';
import type { StoreCategorySettingsParams } from '@/components/navigation/routes';
import { useNavBack } from '@/components/navigation/useNavBack';
import { kSellerCategoryCountMax, kSellerCategoryCountMin } from '@/domain/constants';
import type { ChosenCategory } from '@/domain/profile/ChosenCategory';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { showAlert } from '@/services/errors/showAlert';
import { ChosenCategoriesHeader } from './ChosenCategoriesHeader';
import { useOwnStoreCategories } from './useOwnStoreCategories';

const onError = (failure: unknown) =>
  showAlert(
    (failure as Partial<Error> | undefined)?.message ||
      'An error occurred while saving categories for you. Please try again later',
  );

const StoreCategoriesSettingsPage = ({
  onSave,
  buttonText,
  selectCategories,
  onSelect,
}: StoreCategorySettingsParams) => {
  const stored = useOwnStoreCategories();
  usePageViewTracking((events) => events.storeInfoCategoriesSelectionPageViewed());
  const close = useNavBack();
  const { loading, onPromise: save } = useOnPromise(
    (chosen: readonly ChosenCategory[]) =>
      chosen.length ? onSave(chosen, close) : showAlert('Please select at least 1 category'),
    { onError },
  );
  return (
    <CategoriesPickerView
      min={kSellerCategoryCountMin}
      max={kSellerCategoryCountMax}
      categories={stored.length ? stored : selectCategories}
      ListHeaderComponent={ChosenCategoriesHeader}
      defaultButtonText={buttonText}
      isLoading={loading}
      onSelect={onSelect}
      onButtonPress={save}
    />
  );
};
export default StoreCategoriesSettingsPage;
