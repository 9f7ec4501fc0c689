import { PlusIcon } from '@/components/icons/PlusIcon';
import { UtilCell } from '@/components/listings/UtilCell';
import { Colors } from '@/components/look/Colors';
import { reportNewListing } from '@/flows/catalog/inventory/inventoryEditorReports';
import { useListingManagementNavigation } from '@/flows/catalog/useListingManagementNavigation';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { requireUserId } from '@/services/session/requireUserId';

export const AddNewListingCell = ({ size, onCreated }: { size: number; onCreated: () => void }) => {
  const { listingFirestoreHelper } = useServiceFactory();
  const navigation = useListingManagementNavigation();
  const create = () =>
    navigation.push('_editListingDetail', {
      type: 'new',
      onCreate: async (listing, close) => {
        await listingFirestoreHelper.createStoreListing(requireUserId(), listing);
        close();
        onCreated();
      },
      onPageViewed: reportNewListing,
    });
  return (
    <UtilCell
      size={size}
      title="Add a Product"
      content={<PlusIcon size={36} fill={Colors.Purple} />}
      onPress={create}
    />
  );
};
