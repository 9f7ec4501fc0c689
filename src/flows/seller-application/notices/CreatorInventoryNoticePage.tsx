import { useMemo } from 'react';
import { useShouldDisplayKvrSourcedForListingForCurrentSeller } from '@/appComponents/listings/useShouldDisplayKvrSourced';
import { Button } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ListingThumbnail } from '@/components/listings/ListingThumbnail';
import { ColumnPrefixCell } from '@/components/lists/ColumnPrefixCell';
import { useNavBack } from '@/components/navigation/useNavBack';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { isCreatorProfile } from '@/domain/profile/isCreatorProfile';
import { usePersistFn } from '@/services/async/usePersistFn';
import { apiServerMyStoreListingToListing, rawListingToClientListing } from '@/services/converters/listings';
import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';
import { isHasMore } from '@/services/paging/isHasMore';
import { useAsyncPagination } from '@/services/paging/useAsyncPagination';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { requireUserId } from '@/services/session/requireUserId';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { AddNewListingCell } from './AddNewListingCell';
import { DashboardAddressLink } from './DashboardAddressLink';
import { InventoryGrid } from './InventoryGrid';
import { NoticeText } from './NoticeText';

const PAGE_SIZE = 30;
const pretendEmpty = safeMarkDevFlag(false);

const useActiveListings = () => {
  const { searchService } = useServiceFactory();
  return useAsyncPagination(async ({ page: pageNo }) => {
    if (pretendEmpty) return { data: [] };
    const page = { pageNo, pageSize: PAGE_SIZE };
    const response = await searchService.searchApiControllerSearchMyStoreListings({
      ...page,
      status: 'active',
      sellerId: requireUserId(),
      order: 'desc',
      sortBy: 'createdAt',
    });
    return {
      data: response.data.rows.map(apiServerMyStoreListingToListing),
      nextPageNumber: isHasMore(page, response) ? pageNo + 1 : undefined,
    };
  });
};

/** Creators fill their inventory in the dashboard; other sellers can also do it here. */
const CreatorInventoryNoticePage = () => {
  const { rpx } = useResponsiveContext();
  const navBack = useNavBack();
  const isCreator = isCreatorProfile(useCurrentUserProfile());
  const shouldDisplayKvrSourced = useShouldDisplayKvrSourcedForListingForCurrentSeller();
  const pagination = useActiveListings();
  const onCreated = usePersistFn(() => void pagination.reset());
  const prefixes = useMemo(
    () => (isCreator ? [] : [new ColumnPrefixCell(AddNewListingCell, { onCreated })]),
    [isCreator, onCreated],
  );
  return (
    <>
      {isCreator && pagination.data.length > 0 && (
        <NoticeText mt={rpx(15)} marginHorizontal={rpx(15)}>
          Please head to <DashboardAddressLink from="creator_inventory_notice_page" pagePath="/inventory" />{' '}
          and setup your inventory.
        </NoticeText>
      )}
      <InventoryGrid
        pagination={pagination}
        prefixes={prefixes}
        padding={15}
        render={(listing, size) => (
          <ListingThumbnail
            listing={rawListingToClientListing(listing)}
            size={size}
            isKvrSourced={shouldDisplayKvrSourced(listing)}
          />
        )}
      />
      <PanelBottomView>
        <Button title="Done" onPress={navBack} />
      </PanelBottomView>
    </>
  );
};
export default CreatorInventoryNoticePage;
