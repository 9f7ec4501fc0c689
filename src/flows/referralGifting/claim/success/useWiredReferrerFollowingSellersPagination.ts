import type { Profile } from '@/domain/profile/Profile';
import { useAsyncPagination } from '@/services/paging/useAsyncPagination';
import { withPaginatedResponseMapper } from '@/services/paging/withPaginatedResponseMapper';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** The stores that an inviter follows. */
export const useWiredReferrerFollowingSellersPagination = ({ id }: Profile) => {
  const { referralServiceHelper: referrals } = useServiceFactory();
  return useAsyncPagination(
    withPaginatedResponseMapper(
      { pageSize: 30 },
      ({ pageNumber, pageSize }) => referrals.searchFollowedSellers(id, { pageNo: pageNumber, pageSize }),
      ({ data }) =>
        data.rows
          .filter(({ storeFrontName }) => storeFrontName)
          .map(({ timestamp: _followedAt, ...seller }) => referrals.profileItemToClientProfile(seller)),
    ),
  );
};
