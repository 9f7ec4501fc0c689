import { use, useCallback } from 'react';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { ListingDetailContext } from './ListingDetailContext';
import { usePurchaseNavigation } from './usePurchaseNavigation';

/** Closes the whole purchase, wherever it runs: in a product's page, a show's sheet or a profile. */
export const useFinishPurchaseFlow = () => {
  const { actions } = useShowCaseContext();
  const listingDetail = use(ListingDetailContext);
  const navigation = usePurchaseNavigation();
  return useCallback(() => {
    if (listingDetail) listingDetail.dismiss();
    else if (actions.current) actions.current.finish();
    else navigation.popToTop();
  }, [actions, listingDetail, navigation]);
};
