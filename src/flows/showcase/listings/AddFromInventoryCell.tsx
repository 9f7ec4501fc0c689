import { ActivityIndicator } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { useLiveStreamIdDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { UtilCell } from '@/components/listings/UtilCell';
import { useTheme } from '@/components/look/useTheme';
import type { Listing } from '@/domain/listing/Listing';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { InventoryIcon } from './icons';

/** How many listings are being added to a show. Global, as the seller may close the page meanwhile. */
const adding$ = new BehaviorSubject(0);

export const AddFromInventoryCell = ({ size }: { size: number }) => {
  const navigation = useShowCaseActionScreensNavigation();
  const { listingFirestoreHelper } = useServiceFactory();
  const liveStreamId = useLiveStreamIdDangerously();
  const { primaryDarkColor } = useTheme().colors;
  const [count, setCount] = useBehaviorSubject(adding$);

  const onSelectListings = async (listings: Listing[]) => {
    navigation.pop();
    setCount(listings.length);
    try {
      await listingFirestoreHelper.addLiveStreamListingFromInventoryListings(
        liveStreamId,
        listings.map(({ id }) => id),
      );
    } catch (failure) {
      onErrorAlert(failure);
    } finally {
      setCount(0);
    }
  };
  const choose = () =>
    navigation.push('_inventoryListingSelector', {
      type: 'multiple',
      onSelectListings,
      onPageViewed: (events) => events.sellerShowCatalogAddItemFromInventoryActionSheetViewed(),
    });
  return (
    <UtilCell
      size={size}
      title={count ? `Adding 1 of ${count}` : 'Add from inventory'}
      content={
        count ? <ActivityIndicator color={primaryDarkColor} /> : <InventoryIcon fill={primaryDarkColor} />
      }
      onPress={count ? undefined : choose}
    />
  );
};
