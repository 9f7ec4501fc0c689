import { useEffect } from 'react';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** Reports the seller of each show that comes into view. */
export const useReportRecentlyViewedSeller = ({ show }: { show?: CurrentShow }) => {
  const { userServiceHelper } = useServiceFactory();
  const sellerId = show && CurrentShow.getSeller(show)?.id;
  useEffect(() => {
    if (sellerId) void userServiceHelper.reportRecentlyViewedSeller(sellerId);
  }, [userServiceHelper, sellerId]);
};
