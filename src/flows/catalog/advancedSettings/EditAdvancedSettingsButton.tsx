import { ChevronRightIcon } from '@/components/icons/ChevronRightIcon';
import { ListingEntryRow } from '@/flows/catalog/detail/ListingEntryRow';
import { AdvancedSettingsIcon } from '@/flows/catalog/fields/icons';
import type { AdvancedSettingsParams } from '@/flows/catalog/ListingManagementParamList';
import { useListingManagementNavigation } from '@/flows/catalog/useListingManagementNavigation';

export const EditAdvancedSettingsButton = (settings: AdvancedSettingsParams) => {
  const navigation = useListingManagementNavigation();
  return (
    <ListingEntryRow
      title="Advanced Settings"
      icon={<AdvancedSettingsIcon />}
      onPress={() => navigation.push('_editListingAdvancedSettings', settings)}
    >
      <ChevronRightIcon />
    </ListingEntryRow>
  );
};
