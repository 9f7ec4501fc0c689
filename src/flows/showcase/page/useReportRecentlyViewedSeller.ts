import { useEffect } from 'react';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** Once for each seller whose show comes on view. */
export const useReportRecentlyViewedSeller = ({ show }: { show?: CurrentShow }) => {
  const { userServiceHelper } = useServiceFactory();
  const sellerId = show && CurrentShow.getSeller(show)?.id;
  useEffect(() => {
    if (sellerId) void userServiceHelper.reportRecentlyViewedSeller(sellerId);
  }, [userServiceHelper, sellerId]);
};
